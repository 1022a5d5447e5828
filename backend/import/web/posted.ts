import { withLines } from '../text/lostLines';
import { attribute, type Element, type Node, plainText, textOf } from './html';
import { flatten, type Item, isItem, listOf } from './items';
import { valuesIn } from './looseJson';
import { scriptsOf, sourceOf } from './scripts';

/** No caption is longer. */
const MOST_CHARACTERS = 5000;

/** What a post says, where its platform tells that apart from everything else on the page. */
export function readPosted(html: string, elements: Element[]): Item | undefined {
  return readData(html) ?? readScripts(elements) ?? readShown(elements);
}

/** TikTok's answer to sites that embed a post. */
function readData(html: string): Item | undefined {
  const data = html.startsWith('{') ? valuesIn(html)[0] : undefined;
  if (!isItem(data)) return undefined;
  const caption = plainText(data.title).slice(0, MOST_CHARACTERS);
  return {
    caption: caption.includes('\n') ? caption : withLines(caption),
    description: caption,
    author: { name: data.author_unique_id },
    image: data.thumbnail_url,
  };
}

/** TikTok's page tells it only to the scripts that draw it. */
function readScripts(elements: Element[]): Item | undefined {
  const source = scriptsOf(elements)
    .map(sourceOf)
    .find((text) => text.includes('"itemStruct"'));
  const post = flatten(valuesIn(source ?? '')).find(({ itemStruct }) => isItem(itemStruct));
  if (!post) return undefined;
  const { desc, contents, author, video } = Object(post.itemStruct);
  // The description has lost its line breaks.
  const lines = listOf(contents).map((line) => Object(line).desc);
  return {
    caption: lines.join('\n') || desc,
    author: { name: Object(author).uniqueId },
    image: Object(video).cover,
  };
}

/** Instagram's page for sites that embed a post. */
function readShown(elements: Element[]): Item | undefined {
  const ofClass = (name: string) =>
    elements.find((element) => attribute(element, 'class')?.split(' ').includes(name));
  const caption = ofClass('Caption');
  const name = ofClass('CaptionUsername');
  const picture = ofClass('EmbeddedMediaImage');
  if (!caption || !name) return undefined;
  const written = (node: Node): string => {
    if ('value' in node) return node.value;
    if (node.nodeName === 'br') return '\n';
    const isFrame = node !== caption && /Caption/.test(attribute(node as Element, 'class') ?? '');
    return isFrame || !('childNodes' in node) ? '' : node.childNodes.map(written).join('');
  };
  return {
    caption: written(caption),
    author: { name: textOf(name) },
    image: picture && attribute(picture, 'src'),
  };
}
