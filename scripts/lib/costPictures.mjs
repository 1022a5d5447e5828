const around = (picture, code, angle) =>
  `<div style="position:absolute;inset:0;transform:rotate(${angle}deg)">
    <div style="position:absolute;left:100px;top:38px;width:70px;transform:rotate(${-angle}deg)">
      ${picture(code, 'width:70px')}</div></div>`;

/** What shows money in the kitchen. A plate with food on all sides is round, and one sees it roll. */
export const costPictures = (picture, plate) => ({
  'savingsCardCoin.webp': {
    width: 160,
    height: 160,
    scale: 2,
    html: picture('1fa99', 'width:160px'),
  },
  'plategreyscale.webp': {
    width: 96,
    height: 96,
    html: `<div style="filter:grayscale(1) opacity(.85)">${plate}</div>`,
  },
  'TavoMiniLogo.webp': { width: 96, height: 96, html: plate },
  'reduce_recipe_cost_animation.webp': {
    width: 270,
    height: 270,
    scale: 2,
    html: `<div style="position:relative;height:270px">${plate}
      ${around(picture, '1f955', 0)}${around(picture, '1f9c0', 120)}${around(picture, '1f345', 240)}
      <div style="position:absolute;left:97px;top:93px">${picture('1fa99', 'width:76px')}</div></div>`,
  },
});
