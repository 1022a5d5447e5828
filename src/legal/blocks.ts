/** What the links of the documents lead to. */
export type LinkTarget = 'creatorContract' | 'cookieNotice';

export type Span = { text: string; isBold?: boolean; link?: LinkTarget };
export type BlockKind = 'line' | 'title' | 'heading' | 'text' | 'bullet';
export type Block = { kind: BlockKind; spans: Span[]; spaceAbove: number };

const MARKS: [mark: string, kind: BlockKind][] = [
  ['> ', 'line'],
  ['# ', 'title'],
  ['## ', 'heading'],
  ['* ', 'bullet'],
];

/**
 * Reads a document: `> ` begins a line of its head, `# ` its own name, `## ` the heading of a section
 * and `* ` a row of a list. What stands between is one body text. In it `**` makes words bold, and
 * `[words](target)` is a link.
 */
export function readDocument(source: string): Block[] {
  const blocks: Block[] = [];
  let body: string[] = [];
  const add = (kind: BlockKind, text: string) => {
    const spaceAbove = spaceBetween(blocks.at(-1)?.kind, kind);
    blocks.push({ kind, spans: readSpans(text), spaceAbove });
  };
  const endBody = () => {
    const text = body.join('\n').trim();
    body = [];
    if (text) add('text', text);
  };
  for (const line of source.split('\n')) {
    const [mark, kind] = MARKS.find(([start]) => line.startsWith(start)) ?? [];
    if (!mark || !kind) {
      body.push(line);
      continue;
    }
    endBody();
    add(kind, line.slice(mark.length));
  }
  endBody();
  return blocks;
}

export function readSpans(text: string): Span[] {
  return text
    .split(/(\*\*.+?\*\*|\[.+?\]\(\w+\))/)
    .filter((piece) => piece !== '')
    .map((piece) => {
      const link = /^\[(.+)\]\((\w+)\)$/.exec(piece);
      if (link) return { text: link[1] ?? '', link: link[2] as LinkTarget };
      return piece.startsWith('**') ? { text: piece.slice(2, -2), isBold: true } : { text: piece };
    });
}

function spaceBetween(above: BlockKind | undefined, below: BlockKind): number {
  if (!above || below === 'bullet') return 0;
  if (above === 'line') return below === 'line' ? 8 : 28;
  if (above === 'title') return 20;
  return above === 'heading' ? 8 : 32;
}
