// Friends around a dish. Text stands in its upper left and a button at its foot.
/** `picture` draws an emoji by its code. */
export function socialPictures(picture) {
  const at = (code, x, y, size, turn = 0) =>
    `<div class="at" style="left:${x}px;top:${y}px;width:${size}px;transform:rotate(${turn}deg)">${picture(code, 'width:100%')}</div>`;
  const scene = `<style>
    .scene{position:relative;height:100%;background:
      radial-gradient(circle at 82% 34%,#FF9A8B 0,#F0647C 22%,#0000 52%),
      linear-gradient(115deg,#5B1F4A,#8E2F5E 55%,#C24A78)}
    .at{position:absolute;filter:drop-shadow(0 8px 10px #2a0a2266)}
    .table{position:absolute;left:246px;top:140px;width:234px;height:120px;border-radius:50%;
      background:radial-gradient(#FFF6EE,#FFE2D6 70%,#F7C3B4);box-shadow:0 16px 30px #2a0a2277}
  </style>
  <div class="scene">
    ${at('1f469-200d-1f373', 262, 44, 76, -6)}${at('1f9d4', 330, 22, 74)}${at('1f469-200d-1f9b1', 398, 46, 74, 8)}
    <div class="table"></div>
    ${at('1f355', 268, 138, 58, -10)}${at('1f958', 334, 142, 62)}${at('1f957', 404, 138, 56, 8)}
  </div>`;
  return {
    'no_friends_banner_background.webp': { width: 490, height: 310, scale: 2, html: scene },
  };
}
