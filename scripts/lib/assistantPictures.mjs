// The assistant's cards cut these off below. They hold no word that would need translating.
const glimpse = (content) => `<style>
  .glimpse{height:100%;box-sizing:border-box;padding:10px 14px;background:#fff;color:#222;font:700 13px 'DM Sans'}
  .line{display:flex;align-items:center;gap:8px;white-space:nowrap} .line img{width:20px}
  .pill{padding:4px 10px;border:1px solid #EBEBEB;border-radius:99px;background:#fff}
  .bar{height:4px;border-radius:2px;background:#DDD} .red{background:#FF5059;color:#fff}
  .box{width:16px;height:16px;box-sizing:border-box;border:1.5px solid #C2C2C2;border-radius:5px;display:grid;place-items:center}
  .box.red{border:0} .tab{flex:1;padding:4px 0;text-align:center;color:#717171} .tab.pill{color:#222;box-shadow:0 2px 5px #0002}
  </style><div class="glimpse">${content}</div>`;

/** `picture` draws an emoji by its code. */
export function assistantPictures(picture) {
  const servingsSlider = glimpse(`
  <div class="line pill" style="width:36px;margin-left:32px">${picture('1f37d-fe0f')}8</div>
  <div class="line" style="gap:0;margin-top:4px"><div class="bar red" style="width:52px"></div>
    <div class="red" style="width:18px;height:18px;border-radius:50%"></div><div class="bar" style="flex:1"></div></div>`);
  const unitTabs = glimpse(`
  <div class="line" style="gap:0;margin-right:10px;padding:3px;border-radius:99px;background:#EBEBEB">
    <div class="tab">Original</div><div class="tab pill">Metric</div><div class="tab">US</div></div>
  <div class="line" style="justify-content:center;margin:10px 10px 0 0">${picture('1f9c8')}
    <s style="color:#9a9a9a">8 oz</s><span style="color:#FF5059">227 g</span></div>`);
  const TICK = `<svg width="10" viewBox="0 0 10 8" fill="none" stroke="#fff" stroke-width="1.8" stroke-linecap="round"><path d="M1 4L4 7L9 1"/></svg>`;
  const groceries = glimpse(
    [
      ['1f345', '500 g', 86, true],
      ['1f951', '2', 64],
      ['1f95b', '1 l', 98],
      ['1f956', '1', 72],
    ]
      .map(
        ([code, amount, length, isBought]) => `<div class="line" style="height:27px">
        <div class="box ${isBought ? 'red' : ''}">${isBought ? TICK : ''}</div>${picture(code)}${amount}
        <div class="bar" style="width:${length}px;height:7px;border-radius:4px"></div></div>`,
      )
      .join(''),
  );

  return {
    'card_scale.png': { width: 279, height: 123, html: servingsSlider },
    'card_scale2.png': { width: 250, height: 85, html: unitTabs },
    'card_add_to_grocery.png': { width: 251, height: 121, html: groceries },
  };
}
