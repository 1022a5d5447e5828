import type { TextProps } from 'react-native';

const STEP = 0.05;

type Ref = (element: unknown) => (() => void) | undefined;

/** By the smallest scale: with the same one each time, a text is watched once, not at every drawing. */
const refs = new Map<number, Ref>();

function refFor(least: number): Ref {
  const ref = refs.get(least) ?? ((element) => keepFitting(element as HTMLElement | null, least));
  refs.set(least, ref);
  return ref;
}

/** Browsers don't know `adjustsFontSizeToFit`: a text that is cut gets a smaller font. */
export const fittingText = ({ adjustsFontSizeToFit, minimumFontScale = 0.5 }: TextProps) =>
  adjustsFontSizeToFit ? { ref: refFor(minimumFontScale) } : {};

/** A browser without a dictionary would break a long word anywhere, so it shrinks first. */
export const wholeWords = { ref: refFor(0.75) };

/** The end of a line is cut as soon as a part of a pixel is missing; where there is padding, a whole one tells. */
function isCut(element: HTMLElement) {
  if (getComputedStyle(element).overflowX === 'visible') return false;
  const line = document.createRange();
  line.selectNodeContents(element);
  const room = element.getBoundingClientRect().width;
  const isWider = line.getBoundingClientRect().width > room + 0.1;
  const overflows = element.scrollWidth > element.clientWidth;
  return isWider || overflows || element.scrollHeight > element.clientHeight + 2;
}

/** Shorter ones fit anywhere. */
const LONG_WORD = /[\p{L}\p{M}\u00AD]{6,}/gu;
/** At a soft hyphen, and in scripts without blanks between any two letters. */
const MAY_BREAK = /[\u00AD\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

function breaksWord(element: HTMLElement) {
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  const word = document.createRange();
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    for (const { 0: letters, index } of text.data.matchAll(LONG_WORD)) {
      word.setStart(text, index);
      word.setEnd(text, index + letters.length);
      // Safari adds the empty end of the line before.
      const [first, ...others] = [...word.getClientRects()].filter(({ width }) => width);
      const isBroken = others.some(({ top }) => top > (first?.top ?? 0) + 1);
      if (isBroken && !MAY_BREAK.test(letters)) return true;
    }
  }
  return false;
}

const isTooLarge = (element: HTMLElement) => isCut(element) || breaksWord(element);

function keepFitting(element: HTMLElement | null, least: number) {
  if (!element) return;
  let [ownSize, fittingSize] = [element.style.fontSize, ''];
  // Or a long word would push the text out of its row instead of breaking.
  element.style.minWidth = '0';
  const shrink = () => {
    // A label may be given another size, as on focus.
    if (element.style.fontSize !== fittingSize) ownSize = element.style.fontSize;
    element.style.fontSize = ownSize;
    const size = Number.parseFloat(getComputedStyle(element).fontSize);
    for (let scale = 1 - STEP; isTooLarge(element) && scale > least - STEP / 2; scale -= STEP) {
      element.style.fontSize = `${size * scale}px`;
    }
    fittingSize = element.style.fontSize;
  };
  const resized = new ResizeObserver(shrink);
  const rewritten = new MutationObserver(shrink);
  resized.observe(element);
  rewritten.observe(element, { childList: true, characterData: true, subtree: true });
  // The first text in a script asks for its font, whose letters may be wider.
  void document.fonts.ready.then(() => element.isConnected && shrink());
  return () => {
    resized.disconnect();
    rewritten.disconnect();
    element.style.fontSize = ownSize;
  };
}
