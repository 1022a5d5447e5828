import { attribute, type Element, plainText } from './html';
import { isItem } from './items';

const isAddress = (url: string | undefined) => Boolean(url && !/^(?:data:|blob:|#)/i.test(url));

/** A picture that loads late has a placeholder where its address would be. */
export function addressOf(picture: Element): string {
  const lazy = ['data-lazy-src', 'data-src', 'data-original', 'content', 'src', 'href'];
  const set = attribute(picture, 'data-srcset') ?? attribute(picture, 'srcset');
  const largest = set?.split(/,\s+/).pop()?.trim().split(' ')[0];
  return [...lazy.map((name) => attribute(picture, name)), largest].find(isAddress) ?? '';
}

/** Pages list one picture in several shapes and sizes: of each picture the largest counts. */
export function picturesIn(images: unknown[]): string[] {
  const widest = new Map<string, { url: string; width: number }>();
  for (const image of images.slice(0, 50)) {
    const given = isItem(image) ? [image.url ?? image.contentUrl ?? image['@id']].flat()[0] : image;
    // Read as text, "&copy=1" in an address would turn into a sign.
    const url = typeof given === 'string' ? plainText(given.replace(/&(?!amp;|#)/g, '&amp;')) : '';
    if (!isAddress(url) || url.length > 2000) continue;
    const size = /(\d{2,4})x\d{2,4}(?!\d)|(?:\b(?:w|width|resize|fit)[=_:])(\d{2,4})/.exec(url);
    const stated = isItem(image) && Number.parseInt(plainText(image.width), 10);
    // The one that names no size is what the others were cut from.
    const width = stated || Number(size?.[1] ?? size?.[2]) || Number.MAX_VALUE;
    const name = nameOf(url);
    const known = widest.get(name);
    if (!known || width > known.width) widest.set(name, { url, width });
  }
  return [...widest.values()].map(({ url }) => url);
}

/** The address without what picture servers put into it to say how to cut and scale. */
function nameOf(url: string): string {
  const path = url
    .replace(/[?#].*$/, '')
    .replace(/\.\w{3,4}$/, '')
    .replace(
      /[-_]?(?:\d{1,4}[x:]\d{1,4}(?!\d)|\b(?:scaled|thumb(?:nail)?|small|medium|large|square|landscape|portrait)\b|@\dx)/gi,
      '',
    )
    .split('/');
  const file = path.at(-1) ?? '';
  // A telling file name is the picture's, in whatever folder a size of it lies.
  if (file.length > 11) return file;
  return path
    .filter((part) => !/^[a-z]{1,2}_\w|^[swh]?\d{2,4}$|[,=]|^$/.test(part) || part === file)
    .join('/');
}
