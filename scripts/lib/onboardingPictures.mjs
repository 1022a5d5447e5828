// The pictures of the first-run pages. They hold no words of their own: the app speaks many languages.

/** `picture` draws an emoji by its code, in a style. */
export function onboardingPictures({ picture }) {
  const glyph = (code) => ({ width: 28, height: 28, html: picture(code, 'width:28px') });
  const person = (code, colour, size) => ({
    width: size,
    height: size,
    html: `<div style="display:grid;place-items:end center;height:100%;background:${colour}">
      ${picture(code, `width:${size * 0.86}px`)}</div>`,
  });
  return {
    'questionMarkColored.webp': glyph('2753'),
    'bookmarkColored.webp': glyph('1f516'),
    'magnifyingGlassColored.webp': glyph('1f50d'),
    'groceryListColored.webp': glyph('1f4dd'),
    'saveTimeAndMoneyColored.webp': glyph('1f4b0'),
    'tasteProfileUser.webp': person(
      '1f9d1-200d-1f373',
      'linear-gradient(150deg,#FFE0D6,#FBE1F6)',
      112,
    ),
  };
}
