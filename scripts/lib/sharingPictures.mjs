// The scenes of sharing. They hold no words: the app speaks many languages.

const STYLE = `<style>
  .scene{position:relative;height:100%;overflow:hidden}
  .scene>*{position:absolute;box-sizing:border-box}
  .paper{padding:14px;border-radius:26px;background:#fff;box-shadow:0 14px 34px #7a2c4c2e}
  .bar{height:10px;border-radius:5px;background:#DDD8DF}
  .person{display:grid;place-items:center;border:4px solid #fff;border-radius:50%;box-shadow:0 8px 18px #7a2c4c3d}
  .tile{position:relative;display:grid;place-items:center;height:108px;border-radius:18px}
  .tile>img{width:74px;filter:drop-shadow(0 5px 5px #0003)}
  .heart{position:absolute;top:-9px;right:-9px;padding:7px;border-radius:50%;background:#fff;box-shadow:0 3px 8px #0003}
  .row{display:flex;align-items:center;gap:13px;height:46px;padding:0 6px}
  .row+.row{border-top:1px solid #F1EEF2}
  .box{display:grid;place-items:center;box-sizing:border-box;width:24px;height:24px;border:2px solid #CFC7D0;border-radius:8px}
  .ticked .box{border:0;background:linear-gradient(135deg,#FF5059,#DF75E4)} .ticked .bar{opacity:.45}
</style>`;
const WARM = 'linear-gradient(150deg,#FFE0D6,#FBE1F6 55%,#E9E2FF)';
const FRESH = 'linear-gradient(150deg,#DFF5E3,#FDF3D8 55%,#FFE0DF)';
const TICK = `<svg width="14" viewBox="0 0 14 14" fill="none" stroke="#fff" stroke-width="2.4"
  stroke-linecap="round" stroke-linejoin="round"><path d="M2 7.5L5.5 11L12 3.5"/></svg>`;

/** `picture` draws an emoji by its code, in a style. */
export function sharingPictures(picture) {
  // The things are all positioned absolutely, so those given later cover those given earlier. What
  // reaches over an edge is cut off.
  const scene = (width, height, background, ...things) => ({
    width,
    height,
    scale: 2.5,
    html: `${STYLE}<div class="scene" style="background:${background}">${things.join('')}</div>`,
  });
  // The place is the upper left corner before the turn, which goes around the middle. The style
  // sets no position itself: that comes from `.scene>*`, so the picture must lie directly in the
  // scene.
  const loose = (code, x, y, size, turn) =>
    picture(
      code,
      `left:${x}px;top:${y}px;width:${size}px;rotate:${turn}deg;filter:drop-shadow(0 5px 6px #7a2c4c40)`,
    );
  // The white border counts within the size, and the emoji takes 72% of it: at 96 the circle is 88
  // wide inside its border and the emoji about 69.
  const person = (code, colour, x, y, size) =>
    `<div class="person" style="left:${x}px;top:${y}px;width:${size}px;height:${size}px;background:${colour}">
      ${picture(code, `width:${size * 0.72}px`)}</div>`;
  const her = (...place) => person('1f469-200d-1f9b0', '#CDEBF7', ...place);
  const him = (...place) => person('1f9d4-1f3fe', '#FFE6A8', ...place);
  // It has no height of its own and grows with its content. Its padding counts within the width,
  // so 256 leaves 228 for what is on it.
  const paper = (x, y, width, turn, content) =>
    `<div class="paper" style="left:${x}px;top:${y}px;width:${width}px;rotate:${turn}deg">${content}</div>`;

  // The emoji gets no style here, since `.tile>img` sets its width; that needs `picture` to give a
  // bare image. The heart hangs 9px over the tile's corner, and its image lies a level deeper,
  // where that rule doesn't reach.
  const tile = (code, colour, isLoved) =>
    `<div class="tile" style="background:${colour}">${picture(code)}
      ${isLoved ? `<div class="heart">${picture('2764-fe0f', 'width:22px')}</div>` : ''}</div>`;
  // Four tiles in two columns are 2 × 108 + 10 = 226 high. With the row above them and the padding
  // the paper comes to about 302, so at 42 from the top it ends near 344, behind the people at its
  // foot.
  const folder = `<div class="row" style="margin:-4px 0 6px">${picture('1f4c2', 'width:34px')}
      <div class="bar" style="width:104px"></div></div>
    <div style="display:grid;grid-template-columns:1fr 1fr;gap:10px">
      ${tile('1f35c', '#FFE9C9')}${tile('1f32e', '#DDF3DF', true)}${tile('1f355', '#FFDEDD')}${tile('1f957', '#E4E6FF')}</div>`;

  // Emoji, length of the bar that stands for the name, and whether it is ticked. The ticked ones
  // come first, so a shorter list keeps them.
  const groceries = [
    ['1f951', 96, true],
    ['1f345', 118, true],
    ['1f9c0', 78, false],
    ['1f35e', 108, false],
    ['1f353', 88, false],
  ];
  // Rows from the top of the list. Four make a paper of about 215, which fits the scene of 256; a
  // fifth would run over its foot there.
  const list = (count) =>
    groceries
      .slice(0, count)
      .map(
        ([code, width, isTicked]) => `<div class="row ${isTicked ? 'ticked' : ''}">
          <div class="box">${isTicked ? TICK : ''}</div>${picture(code, 'width:30px')}
          <div class="bar" style="width:${width}px"></div></div>`,
      )
      .join('');

  // The plate is 110 − 2 × 13 = 84 wide, and the emoji of 60 begins at 25, so its middle is at 55,
  // that of the plate. Garnish comes last and lies on top.
  const dish = (code, colour, ...garnish) =>
    scene(
      110,
      110,
      colour,
      '<div style="inset:13px;border-radius:50%;background:#fff;box-shadow:0 3px 8px #0002,inset 0 0 0 7px #F6F3F6"></div>',
      loose(code, 25, 24, 60, 0),
      ...garnish,
    );
  // It has neither scene nor background, and sets no scale.
  const alone = (code, size) => ({ width: size, height: size, html: picture(code, 'width:100%') });

  // The keys are file names. In the scenes with people, they come after the paper so that they
  // overlap it.
  return {
    'sharefoldermodal.webp': scene(
      360,
      400,
      WARM,
      loose('1f33f', 10, 20, 44, -20),
      loose('1f336-fe0f', 308, 196, 42, 14),
      paper(52, 42, 256, -4, folder),
      her(18, 278, 96),
      him(246, 288, 96),
    ),
    'sharegrocerylistmodal.webp': scene(
      360,
      400,
      FRESH,
      loose('1f34b', 302, 190, 46, 14),
      paper(52, 56, 256, 3, list(5)),
      loose('1f955', 14, 26, 54, -10),
      her(18, 282, 96),
      him(246, 288, 96),
      loose('1f6d2', 146, 322, 64, 0),
    ),
    'shareDemoImage.webp': scene(
      480,
      256,
      FRESH,
      paper(120, 22, 240, -3, list(4)),
      her(62, 136, 84),
      him(332, 44, 84),
      loose('1f955', 66, 34, 42, -10),
      loose('1f34b', 374, 184, 42, 14),
    ),
    'card_pizza.webp': dish('1f355', '#FFC9C4', loose('1f345', 3, 78, 26, -10)),
    'card_french_toast.webp': dish('1f9c7', '#FFE3A6', loose('1f353', 76, 74, 26, 14)),
    'card_pasta.webp': dish('1f35d', '#C9EBCF', loose('1f33f', 80, 4, 26, 10)),
    'smilingHeartsColored.webp': alone('1f970', 72),
    'folder3dIcon.webp': alone('1f4c2', 64),
    'groceryList3dIcon.webp': alone('1f6d2', 64),
    'calendarColored.webp': alone('1f5d3-fe0f', 64),
  };
}
