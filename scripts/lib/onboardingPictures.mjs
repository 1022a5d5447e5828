// The pictures of the first-run pages: what Tavo does is photographed, people are drawn.

import { photographFeatures } from './onboardingScreens.mjs';

const STYLE = `<style>
  .scene{position:relative;height:100%;overflow:hidden} .scene>*{position:absolute;box-sizing:border-box}
  .glow{left:36px;top:90px;width:340px;height:440px;border-radius:50%;filter:blur(30px)}
  .phone{left:57px;top:22px;width:298px;border:8px solid #222;border-radius:44px;overflow:hidden;
    box-shadow:0 18px 36px #7a2c4c3d} .phone img{width:100%}
  .face{display:grid;place-items:center;border:4px solid #fff;border-radius:50%;box-shadow:0 8px 18px #7a2c4c3d}
  .cook{width:112px;height:112px;place-items:end center;overflow:hidden}
  .loose{filter:drop-shadow(0 6px 7px #7a2c4c4d)}
</style>`;
const WARM = 'linear-gradient(150deg,#FFD9CE,#F9D8F5 60%,#E4DBFF)';
const FRESH = 'linear-gradient(150deg,#D3F2D9,#FBEFC9 55%,#FFD9D6)';

const DUSK = 'linear-gradient(#1E0C24,#57203F 42%,#7A2C48 60%,#2A0F2A 78%,#1E0C24)';
const CLOTHES = ['#E2566B', '#3FA796', '#F2B84B', '#7C6BD6', '#E98A5B'];
const GUESTS = ['1f475-1f3fd', '1f9d4-1f3fe', '1f469-200d-1f9b0', '1f468-1f3fc', '1f467-1f3fb'];
/** Of every kind, and none beside one that looks alike. */
const COOKS = ['1f469', '1f9d1', '1f468'].flatMap((person, i) =>
  ['', '-1f3fe', '-1f3fc', '-1f3ff', '-1f3fb', '-1f3fd', '', '-1f3fe'].map(
    (_, j, tones) => `${person}${tones[(j + i * 3) % 8]}-200d-1f373`,
  ),
);

/** `picture` draws an emoji by its code, in a style. */
export function onboardingPictures({ picture }) {
  const glyph = (code) => ({ width: 28, height: 28, html: picture(code, 'width:28px') });
  const loose = (code, x, y, size, turn = 0) =>
    `<div class="loose" style="left:${x}px;top:${y}px;rotate:${turn}deg">${picture(code, `width:${size}px`)}</div>`;
  const face = (code, colour, x, y, size) =>
    `<div class="face" style="left:${x}px;top:${y}px;width:${size}px;height:${size}px;background:${colour}">
      ${picture(code, `width:${size * 0.7}px`)}</div>`;

  /** A screen of the app, and around it what it is good for. */
  const feature = (screen, glow, ...around) => {
    const drawing = (app) => ({
      width: 412,
      height: 620,
      scale: 1.75,
      quality: 0.72,
      html: `${STYLE}<div class="scene"><div class="glow" style="background:${glow}"></div>
        <div class="phone"><img src="${app[screen]}"></div>${around.join('')}</div>`,
    });
    return Object.assign(drawing, { photographer: photographFeatures });
  };
  const her = (...place) => face('1f469-200d-1f9b0', '#CDEBF7', ...place);
  const him = (...place) => face('1f9d4-1f3fe', '#FFE6A8', ...place);

  /** Fills any phone: what matters keeps clear of the edges and of the words above and below. */
  const fullScreen = (...things) => ({
    width: 440,
    height: 940,
    scale: 1.75,
    quality: 0.72,
    html: `${STYLE}<div class="scene" style="background:${DUSK}">${things.join('')}</div>`,
  });
  const lights = `<svg width="440" height="300" style="left:0;top:96px">
    <defs><radialGradient id="bulb"><stop stop-color="#FFF3C4"/><stop offset=".22" stop-color="#FFD98A"/>
      <stop offset=".3" stop-color="#FFC76A" stop-opacity=".42"/><stop offset="1" stop-color="#FFB45A" stop-opacity="0"/></radialGradient></defs>
    <path d="M-10 30Q110 130 220 70T450 40" fill="none" stroke="#12060F" stroke-width="2.5"/>
    ${[
      [24, 58],
      [82, 86],
      [142, 90],
      [204, 78],
      [262, 58],
      [322, 46],
      [384, 44],
      [430, 42],
    ]
      .map(([x, y]) => `<circle cx="${x}" cy="${y + 10}" r="34" fill="url(#bulb)"/>`)
      .join('')}</svg>`;
  const guests = GUESTS.map((code, i) => {
    const x = 10 + i * 84;
    const y = 292 + [30, 4, 0, 8, 44][i];
    const clothes = `radial-gradient(ellipse at 50% 0,#fff5,#fff0 60%),linear-gradient(90deg,#0003,#0000 30% 70%,#0003),${CLOTHES[i]}`;
    return `<div style="left:${x - 10}px;top:${y + 72}px;width:104px;height:170px;border-radius:50px 50px 0 0/58px 58px 0 0;background:${clothes}"></div>
      ${loose(code, x - 3, y - 4, 90)}`;
  }).join('');
  const table = `
    <div style="left:-50px;top:480px;width:540px;height:190px;border-radius:0 0 50% 50%/0 0 60px 60px;
      background:linear-gradient(#A84E5C,#5B2340 70%,#3A1433)"></div>
    <div style="left:-50px;top:440px;width:540px;height:170px;border-radius:50%/44px 44px 60px 60px;
      background:radial-gradient(ellipse at 50% 30%,#FFF1DF,#F8C9B0 75%)"></div>
    ${loose('1f56f-fe0f', 78, 436, 50)}${loose('1f377', 186, 440, 52)}${loose('1f56f-fe0f', 316, 436, 50)}
    ${loose('1f957', 8, 478, 92)}${loose('1f958', 112, 486, 104)}${loose('1f35d', 228, 488, 96)}${loose('1f967', 340, 478, 88)}`;
  const cooks = COOKS.map((code, i) => {
    const row = Math.floor(i / 4);
    const [x, y] = [(i % 4) * 124 + (row % 2 ? -28 : 34) - 24, 92 + row * 108];
    const colours = ['#FFD0C9', '#CDEBF7', '#FFE6A8', '#E3D6FF', '#CFF0D6'];
    return `<div class="face cook" style="left:${x}px;top:${y}px;background:${colours[(i * 3) % 5]}">${picture(code, 'width:96px')}</div>`;
  }).join('');
  const dusk = `<div style="inset:0;background:linear-gradient(#1E0C24 9%,#1E0C2400 30% 52%,#1E0C24 70%)"></div>`;

  return {
    'onboardingRecipesAreMeantToBeShared.webp': fullScreen(lights, guests, table),
    'onboardingYouAreInGoodCompany.webp': fullScreen(cooks, dusk),
    'questionMarkColored.webp': glyph('2753'),
    'bookmarkColored.webp': glyph('1f516'),
    'magnifyingGlassColored.webp': glyph('1f50d'),
    'groceryListColored.webp': glyph('1f4dd'),
    'saveTimeAndMoneyColored.webp': glyph('1f4b0'),
    'tasteProfileUser.webp': {
      width: 112,
      height: 112,
      html: `<div style="display:grid;place-items:end center;height:100%;background:linear-gradient(150deg,#FFE0D6,#FBE1F6)">
        ${picture('1f9d1-200d-1f373', 'width:108px;margin-bottom:-10px')}</div>`,
    },
    'pageHowToShareFoldersFallback.webp': feature(
      'folder',
      WARM,
      her(2, 352, 76),
      him(334, 224, 76),
      loose('1f4c2', 4, 96, 70, -10),
      loose('2764-fe0f', 346, 470, 50, 12),
    ),
    'pageHowToCreateGroceryListsFallback.webp': feature(
      'groceries',
      FRESH,
      her(2, 224, 76),
      him(334, 352, 76),
      loose('1f6d2', 340, 100, 68, 8),
      loose('1f955', 4, 440, 58, -12),
    ),
    'pageHowToSeeFriendsRecipesFallback.webp': feature(
      'friend',
      WARM,
      him(2, 180, 76),
      loose('1f60b', 338, 330, 66, 10),
      loose('2764-fe0f', 8, 470, 50, -12),
    ),
    'pageMoneySavingWithTavo.webp': feature(
      'savings',
      FRESH,
      loose('1f4b0', 6, 300, 84, -8),
      loose('1fa99', 334, 130, 56, 12),
      loose('1fa99', 322, 430, 70, -10),
    ),
  };
}
