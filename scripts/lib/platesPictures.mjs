// A dish being photographed. Text covers the lower half, and narrow screens cut the sides.
/** `picture` draws an emoji by its code. */
export function platesPictures(picture) {
  const at = (code, x, y, size, turn = 0) =>
    `<div class="at" style="left:${x}px;top:${y}px;width:${size}px;transform:rotate(${turn}deg)">${picture(code, 'width:100%')}</div>`;
  const dish = at('1f958', 41, 81, 370);
  const corner = (place, sides) => `<i style="${place};border-width:${sides}"></i>`;
  const scene = `<style>
    .table{height:100%;position:relative;background:
      repeating-linear-gradient(90deg,#ffffff14 0 46px,#0000 46px 92px),
      repeating-linear-gradient(0deg,#ffffff14 0 46px,#0000 46px 92px),
      linear-gradient(160deg,#FFB199,#F2788F 55%,#C964C9)}
    .at{position:absolute;filter:drop-shadow(0 12px 14px #5a1a3a55)}
    .phone{position:absolute;left:122px;top:62px;width:208px;height:410px;box-sizing:border-box;overflow:hidden;
      border:9px solid #1d1b22;border-radius:36px;box-shadow:0 26px 50px #3a102a88,0 0 0 1.5px #6b6472}
    .phone .table{position:absolute;left:-131px;top:-71px;width:452px;height:915px;transform:scale(1.06);filter:brightness(1.08) saturate(1.12)}
    .bar{position:absolute;inset:auto 0 0;height:74px;background:#0009;display:grid;place-items:center}
    .shutter{width:42px;height:42px;border-radius:50%;background:#fff;box-shadow:0 0 0 3px #0008,0 0 0 6px #fff}
    .phone i{position:absolute;width:22px;height:22px;border:0 solid #fff}
  </style>
  <div class="table">${at('1f374', -12, 60, 84, -8)}${at('1f33f', 344, 60, 84, 24)}${at('1f34b', 352, 396, 78, -12)}${at('1f9c2', 18, 406, 66, 10)}${dish}
    <div class="phone"><div class="table">${dish}</div>
      ${corner('left:16px;top:30px', '3px 0 0 3px')}${corner('right:16px;top:30px', '3px 3px 0 0')}
      ${corner('left:16px;bottom:90px', '0 0 3px 3px')}${corner('right:16px;bottom:90px', '0 3px 3px 0')}
      <div class="bar"><div class="shutter"></div></div></div>
  </div>`;
  return { 'platesEducationHero.webp': { width: 452, height: 915, scale: 2, html: scene } };
}
