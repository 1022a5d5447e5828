// Recipe sites flow into the app.
const SIZE = { width: 412, height: 540 };
const HOME = { x: 206, y: 300 };

const stream = ({ x, y }) =>
  `<path d="M${x + 29} ${y + 70}C${x + 29} ${y + 130} ${HOME.x} ${HOME.y - 150} ${HOME.x} ${HOME.y - 62}"/>`;

/** `service` draws a site's tile at a place, `logo` is the app's own, `dish` the address of a recipe's photo. */
export function guideIntroPicture({ service, picture, logo, instagram, dish }) {
  const sites = [
    ['pinterest', '#E60023', { x: 22, y: 96, turn: -12 }],
    ['tiktok', '#111111', { x: 92, y: 36, turn: -6 }],
    ['instagram', instagram, { x: 177, y: 14, turn: 0 }],
    ['youtube', '#FF0000', { x: 262, y: 36, turn: 6 }],
    ['facebook', '#0866FF', { x: 332, y: 96, turn: 12 }],
  ];
  return {
    ...SIZE,
    scale: 2,
    html: `<style>
      .scene{position:relative;height:100%;font:700 18px 'DM Sans';color:#222} .scene>*{position:absolute}
      .home{left:${HOME.x - 54}px;top:${HOME.y - 54}px;width:108px;height:108px;border-radius:30px;background:#fff;
        display:grid;place-items:center;box-shadow:0 12px 34px #c2407a40} .home svg{width:82px;height:82px}
      .card{left:56px;top:384px;width:300px;height:124px;box-sizing:border-box;padding:14px;border-radius:24px;background:#fff;
        box-shadow:0 12px 34px #7a2c4c2e;display:flex;gap:16px;align-items:center} .card>img{width:96px;border-radius:16px}
      .facts{display:flex;gap:8px;margin-top:12px} .facts img{width:28px}
      </style><div class="scene">
      <svg width="412" height="540" fill="none" stroke="url(#flow)" stroke-width="3" stroke-linecap="round" stroke-dasharray="1 10">
        <defs><linearGradient id="flow" gradientUnits="userSpaceOnUse" x1="0" y1="80" x2="0" y2="250">
          <stop offset="0" stop-color="#DF75E4"/><stop offset="1" stop-color="#FF5059"/></linearGradient></defs>
        ${sites.map(([, , place]) => stream(place)).join('')}</svg>
      ${sites.map((site) => service(...site)).join('')}
      <div class="home">${logo}</div>
      <div class="card"><img src="${dish}"><div>Creamy garlic<br>butter pasta
        <div class="facts">${['1f9c4', '1f9c8', '1f9c0', '1f96c'].map((code) => picture(code)).join('')}</div></div></div>
      </div>`,
  };
}
