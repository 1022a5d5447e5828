// The guide to importing: other apps' screens are sketched, those of Tavo are photographed.
import { buttons, SCREEN } from './tutorialScreens.ts';

/**
 * Whatever lies directly in the screen is placed from its upper left corner, and what comes later
 * in the markup covers what came before. The outline is drawn by `:after`, so it stays above
 * photos that reach the edge.
 */
const STYLE = `<style>
  .screen{position:relative;width:412px;height:760px;overflow:hidden;border-radius:28px;font:700 15px 'DM Sans';color:#222}
  .screen:after{content:'';position:absolute;inset:0;border-radius:28px;box-shadow:inset 0 0 0 1.5px #00000018}
  .screen>*,.sheet>*{position:absolute}
  .ground{left:-60px;top:-60px;width:532px;height:880px;object-fit:cover;filter:blur(34px) brightness(.82)}
  .dish{left:0;top:118px;width:412px;mask:linear-gradient(transparent,#000 14% 86%,transparent)}
  .shade{inset:0;background:linear-gradient(#0006,#0000 22% 62%,#000a)}
  .dim{inset:0;background:#0008}
  .white{color:#fff}
  .icon{display:grid;place-items:center;filter:drop-shadow(0 1px 3px #0006)}
  .below{width:60px;text-align:center;font-size:12px;color:#fff}
  .sheet{left:0;right:0;bottom:0;border-radius:26px 26px 0 0;background:#fff}
  .grip{left:184px;top:10px;width:44px;height:5px;border-radius:3px;background:#ddd}
  .round{display:grid;place-items:center;border-radius:50%;background:#F1F1F4}
  .tile{display:grid;place-items:center;border-radius:17px;background:#F1F1F4}
  .tile svg{width:78%;height:78%}
  .own{background:#fff;box-shadow:0 2px 12px #0003}
  .name{width:42px;height:8px;border-radius:4px;background:#e6e6ea}
  .label{width:92px;text-align:center;font:500 12.5px 'DM Sans'}
</style>`;

/**
 * Paths are drawn on a grid of 24, so the stroke grows with the size: 1.9 becomes about 2.5px at
 * 32. The dots need a thicker one, as their width is all that shows of them.
 */
const line = (path, size = 32, color = '#fff') =>
  `<svg width="${size}" height="${size}" viewBox="0 0 24 24" fill="none" stroke="${color}" stroke-width="${path === DOTS ? 3.4 : 1.9}" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`;
const HEART =
  'M12 20S3.500 15 3.500 9.200A4.500 4.500 0 0 1 12 7a4.500 4.500 0 0 1 8.500 2.200C20.500 15 12 20 12 20Z';
const BUBBLE = 'M4 19.500 5.200 16A8 8 0 1 1 8.200 19Z';
const PLANE = 'M3.500 4.500 21 4 12.300 19.800 9.700 11.700ZM9.700 11.700 21 4';
const BOOKMARK = 'M6.500 4h11v16L12 15.800 6.500 20Z';
const ARROW =
  'M13.500 5 21 11.500 13.500 18V14C8.500 14 5.500 15.200 3 19 3.600 13 7 9.300 13.500 9Z';
/**
 * Lines of nearly no length: the round ends of the stroke make them dots.
 */
const DOTS = 'M5 12h.01M12 12h.01M19 12h.01';
const LINK =
  'M10 14a4 4 0 0 0 6 .4l3-3a4 4 0 0 0-5.700-5.700l-1 1M14 10a4 4 0 0 0-6-.4l-3 3a4 4 0 0 0 5.700 5.700l1-1';
const PLUS = 'M12 5v14M5 12h14';
const UP = 'M12 15V3.500M8 7l4-3.500L16 7M6 11H5v9.500h14V11h-1';

/**
 * Turns a place into the style that puts an element there. It relies on the element being
 * positioned absolutely, as those directly in the screen are.
 */
const at = ({ x, y, width, height }) =>
  `left:${x}px;top:${y}px;width:${width}px;height:${height}px`;
/**
 * Captions are centred on this: a button at 197 that is 60 wide has its middle at 227.
 */
const middle = ({ x, width }) => x + width / 2;
/** The same button again, so many points further. */
const moved = (place, x, y = 0) => ({ ...place, x: place.x + x, y: place.y + y });

const icon = (place, path, size) =>
  `<div class="icon" style="${at(place)}">${line(path, size)}</div>`;
/**
 * Half of the 60 that `.below` is wide is taken off, so that the words stand centred under the
 * button. A new width there needs a new half here.
 */
const below = (place, words) =>
  `<div class="below" style="left:${middle(place) - 30}px;top:${place.y + place.height - 3}px">${words}</div>`;
/**
 * The box is 92 wide, hence the 46. Buttons that stand 92 apart have labels that just meet.
 */
const label = (place, words) =>
  `<div class="label" style="left:${middle(place) - 46}px;top:${place.y + place.height + 7}px">${words}</div>`;

/** `picture` draws an emoji; `logo` is the app's own; `dish` the address of the recipe's photo. */
export function tutorialPictures({ picture, logo, dish }) {
  // Each screen brings the whole style along, since each is rendered from its own markup.
  const screen = (content) => ({
    ...SCREEN,
    scale: 2,
    html: `${STYLE}<div class="screen">${content}</div>`,
  });
  const face = (code, place) =>
    `<div class="round" style="${at(place)}">${picture(code, `width:${place.width * 0.8}px`)}</div>`;

  // The photo is there twice: blurred and larger than the screen to fill it, then sharp across the
  // middle with soft edges. The shade comes next, so that the white words after it stay readable.
  const video = (
    words,
  ) => `<img class="ground" src="${dish}"><img class="dish" src="${dish}"><div class="shade"></div>
    <div class="white" style="left:0;right:0;top:70px;text-align:center;font-size:27px">Garlic butter pasta</div>
    ${words}`;
  const author = `${face('1f469-200d-1f373', { x: 18, y: 656, width: 42, height: 42 })}
    <div class="white" style="left:72px;top:656px">piastable</div>
    <div class="white" style="left:72px;top:677px;font-weight:500;font-size:14px">One pan, fifteen minutes</div>`;

  // The other icons are placed from this button, so the column follows when its place changes in
  // the list of buttons. Here it begins at 546, the heart 136 higher at 410.
  const share = buttons.InstagramStep1;
  const reel = video(`${author}
    ${icon(moved(share, 0, -136), HEART, 34)}
    ${icon(moved(share, 0, -68), BUBBLE, 34)}
    ${icon(share, PLANE, 34)}${icon(moved(share, 0, 62), DOTS, 28)}`);

  const arrow = buttons.TiktokStep1;
  const clip = video(`
    <div class="white" style="left:18px;top:650px">@piastable</div>
    <div class="white" style="left:18px;top:673px;font-weight:500;font-size:14px">One pan, fifteen minutes #pasta</div>
    ${face('1f469-200d-1f373', moved(arrow, 0, -270))}
    ${icon(moved(arrow, 0, -204), HEART, 38)}
    ${icon(moved(arrow, 0, -136), BUBBLE, 38)}
    ${icon(moved(arrow, 0, -68), BOOKMARK, 38)}
    ${icon(arrow, ARROW, 42)}${below(arrow, 'Share')}`);

  // The content comes after the white sheet, not inside it. Its places therefore count from the
  // top of the screen, like those of the buttons, and don't move along with `top`.
  const sheet = (
    top,
    content,
  ) => `<div class="dim"></div><div class="sheet" style="top:${top}px"></div>
    <div class="grip" style="top:${top + 10}px"></div>${content}`;
  const choice = (place, path, words) =>
    `<div class="round" style="${at(place)}">${line(path, 27, '#222')}</div>${label(place, words)}`;
  // Faces stand 100 apart: from 24 the fourth begins at 324 and, 66 wide, ends at 390, still
  // within 412. The grey bar below stands for a name; 21 is half its width.
  const friends = (first, ...people) =>
    people
      .map((code, i) => {
        const place = moved(first, i * 100);
        return `${face(code, place)}<div class="name" style="left:${middle(place) - 21}px;top:${place.y + place.height + 12}px"></div>`;
      })
      .join('');

  // The fifth choice begins at 197 + 184 = 381 and is 60 wide, so the screen's edge at 412 cuts
  // it, as in a row that scrolls on. It has no label for that reason.
  const shareTo = buttons.InstagramStep2;
  const reelSheet = sheet(
    392,
    `<div style="left:0;right:0;top:420px;text-align:center;font-size:17px">Share</div>
    ${friends({ x: 24, y: 462, width: 66, height: 66 }, '1f468-1f3fd', '1f475', '1f469-1f3ff', '1f9d4')}
    <div style="left:0;right:0;top:578px;height:1px;background:#ebebeb"></div>
    ${choice(moved(shareTo, -184), PLUS, 'Your story')}${choice(moved(shareTo, -92), LINK, 'Copy link')}
    ${choice(shareTo, UP, 'Share to…')}${choice(moved(shareTo, 92), BUBBLE, 'Message')}${choice(moved(shareTo, 184), PLANE, '')}`,
  );

  // The last of four, 94 apart: the first begins at 312 − 282 = 30.
  const more = buttons.TiktokStep2;
  const clipSheet = sheet(
    344,
    `<div style="left:0;right:0;top:370px;text-align:center;font-size:17px">Send to</div>
    ${friends({ x: 24, y: 408, width: 60, height: 60 }, '1f468-1f3fd', '1f475', '1f469-1f3ff', '1f9d4')}
    ${choice(moved(more, -282), LINK, 'Copy link')}${choice(moved(more, -188), BUBBLE, 'Message')}
    ${choice(moved(more, -94), PLANE, 'E-mail')}${choice(more, DOTS, 'More')}
    <div style="left:0;right:0;top:664px;height:1px;background:#ebebeb"></div>
    <div style="left:0;right:0;top:692px;text-align:center;font-size:16px">Cancel</div>`,
  );

  const app = (place, code, words) =>
    `<div class="tile" style="${at(place)}">${picture(code, 'width:42px')}</div>${label(place, words)}`;
  /** What the phone itself offers when something is shared. */
  const phoneSheet = (own) => {
    const top = own.y - 116;
    const row = (
      y,
      path,
      words,
    ) => `<div style="left:20px;top:${y}px">${line(path, 24, '#222')}</div>
      <div style="left:58px;top:${y + 1}px;font:500 16px 'DM Sans'">${words}</div>`;
    return sheet(
      top,
      `<img src="${dish}" style="left:20px;top:${top + 32}px;width:50px;border-radius:12px">
      <div style="left:84px;top:${top + 36}px;font-size:16px">Garlic butter pasta</div>
      <div style="left:84px;top:${top + 58}px;font:500 13px 'DM Sans';color:#717171">Video by piastable</div>
      ${app(moved(own, -258), '1f4ac', 'Messages')}${app(moved(own, -172), '2709-fe0f', 'Mail')}${app(moved(own, -86), '1f4dd', 'Notes')}
      <div class="tile own" style="${at(own)}">${logo}</div>${label(own, '<b>Tavo</b>')}
      ${app(moved(own, 86), '1f4c1', 'Files')}
      <div style="left:0;right:0;top:${own.y + 106}px;height:1px;background:#ebebeb"></div>
      ${row(own.y + 126, LINK, 'Copy link')}${row(own.y + 170, BOOKMARK, 'Add bookmark')}`,
    );
  };

  // The width is fixed and the height follows from the photo; what is longer than the screen is
  // cut off at its foot.
  const photo = (address) => screen(`<img src="${address}" style="width:412px">`);
  const kitchen = ({ newCard, kitchen: address }) => {
    // The guide points at a fixed place, while this card lies where the app puts it. Each side may
    // differ by 4 points: with x at 18, anything from 14 to 22 passes. A side that is missing
    // gives NaN, which fails as well. Throwing here keeps a picture from being made whose button
    // is elsewhere.
    const isThere = Object.entries(buttons.FinalStep1).every(
      ([side, length]) => Math.abs(newCard[side] - length) <= 4,
    );
    if (!isThere) throw new Error(`The new recipe lies elsewhere now: ${JSON.stringify(newCard)}`);
    return photo(address);
  };

  const page = (name) => `pageHowToImportRecipes${name}Fallback.webp`;
  // An entry is either a finished picture or, for the photographed screens, a function that gives
  // one once the photos are there. Whoever goes through these must tell the two apart.
  return {
    'fingerPointing.webp': {
      width: 22,
      height: 22,
      scale: 4,
      html: picture('1f449', 'width:22px'),
    },
    [page('InstagramStep1')]: screen(reel),
    [page('InstagramStep2')]: screen(reel + reelSheet),
    [page('InstagramStep3')]: screen(reel + phoneSheet(buttons.InstagramStep3)),
    [page('TiktokStep1')]: screen(clip),
    [page('TiktokStep2')]: screen(clip + clipSheet),
    [page('TiktokStep3')]: screen(clip + phoneSheet(buttons.TiktokStep3)),
    [page('FinalStep1')]: ({ fromVideo }) => kitchen(fromVideo),
    [page('FinalStep2')]: ({ fromVideo }) => photo(fromVideo.recipe),
    // Checked against the same place as the card from the video, so both recipes must show up at
    // the same spot in the kitchen.
    [page('GoogleStep1')]: ({ fromPage }) => kitchen(fromPage),
    [page('GoogleStep2')]: ({ fromPage }) => photo(fromPage.recipe),
  };
}
