import { attribute, type Element, type Node, plainText, textOf } from './html';
import { flatten, isItem, listOf } from './items';
import { valuesIn } from './looseJson';
import { meta } from './pageFacts';
import { scriptsOf, sourceOf } from './scripts';

/** What a post says, whole. */
export type Posted = {
  caption: string;
  author: string;
  /** Of a video; other posts have none. */
  title?: string;
  picture?: unknown;
};

/** What a post says, where its platform tells that apart from everything else on the page. */
export const readPosted = (html: string, elements: Element[]): Posted | undefined =>
  readAnswer(html) ?? readScripts(elements) ?? readEmbedded(elements) ?? readPlayer(html, elements);

/** TikTok's answer to sites that show a post. */
function readAnswer(html: string): Posted | undefined {
  const answer = html.startsWith('{') ? valuesIn(html)[0] : undefined;
  if (!isItem(answer)) return undefined;
  return {
    caption: plainText(answer.title),
    author: plainText(answer.author_unique_id),
    picture: answer.thumbnail_url,
  };
}

/** TikTok's page tells it only to the scripts that draw it. */
function readScripts(elements: Element[]): Posted | undefined {
  const source = scriptsOf(elements)
    .map(sourceOf)
    .find((text) => text.includes('"itemStruct"'));
  const data = flatten(valuesIn(source ?? '')).find(
    ({ itemStruct }) => isItem(itemStruct) && 'desc' in itemStruct,
  );
  if (!data) return undefined;
  const { desc, contents, author, video } = Object(data.itemStruct);
  const lines = listOf(contents).map((line) => plainText(Object(line).desc));
  return {
    // The description has lost its line breaks.
    caption: lines.join('\n') || plainText(desc),
    author: plainText(Object(author).uniqueId),
    picture: Object(video).cover,
  };
}

/** Instagram's page for sites that show a post. */
function readEmbedded(elements: Element[]): Posted | undefined {
  const ofClass = (name: string) =>
    elements.find((element) => attribute(element, 'class')?.split(' ').includes(name));
  const caption = ofClass('Caption');
  const author = ofClass('CaptionUsername');
  const picture = ofClass('EmbeddedMediaImage');
  if (!caption || !author) return undefined;
  return {
    caption: caption.childNodes.map(writtenIn).join(''),
    author: textOf(author),
    picture: picture && attribute(picture, 'src'),
  };
}

/** The account in front of a caption, and the comments behind it, have boxes with names of their own. */
function writtenIn(node: Node): string {
  if ('value' in node) return node.value;
  if (node.nodeName === 'br') return '\n';
  if (!('childNodes' in node)) return '';
  const isOther = 'attrs' in node && /Caption/.test(attribute(node, 'class') ?? '');
  return isOther ? '' : node.childNodes.map(writtenIn).join('');
}

/** A video's description, as YouTube's page hands it to the player. */
function readPlayer(html: string, elements: Element[]): Posted | undefined {
  const given = (name: string) => {
    const text = new RegExp(`"${name}":("(?:[^"\\\\]|\\\\.){0,30000}")`).exec(html)?.[1];
    return text && plainText(valuesIn(`[${text}]`).flat()[0]);
  };
  const caption = given('shortDescription');
  if (caption === undefined) return undefined;
  return { caption, author: given('ownerChannelName') ?? '', title: meta(elements, 'og:title') };
}
