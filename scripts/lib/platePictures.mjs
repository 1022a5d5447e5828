/** Photos of dishes, laid out like prints on a table. `picture` draws an emoji by its code. */
export function platePictures(picture) {
  const print = (code, colours, x, y, turn, size) =>
    `<div style="position:absolute;left:${x}px;top:${y}px;rotate:${turn}deg;width:${size}px;box-sizing:border-box;
      padding:6px 6px 16px;border-radius:12px;background:#fff;box-shadow:0 4px 10px #7a2c4c38">
      <div style="display:grid;place-items:center;aspect-ratio:1;border-radius:8px;background:linear-gradient(140deg,${colours})">
      ${picture(code, 'width:76%;filter:drop-shadow(0 4px 4px #0003)')}</div></div>`;
  return {
    'reviewRecipePhotos.webp': {
      width: 220,
      height: 136,
      html: [
        print('1f957', '#DDF3DF,#BFE6C6', 12, 26, -9, 78),
        print('1f370', '#FFE1F0,#F6C8E6', 130, 26, 9, 78),
        print('1f35d', '#FFEBC8,#FFD3A1', 64, 10, 0, 92),
      ].join(''),
    },
  };
}
