/** Photos of dishes, laid out like prints on a table. `picture` draws an emoji by its code. */
export function platePictures(picture) {
  const print = (code, colours, x, y, turn, size) =>
    `<div style="position:absolute;left:${x}px;top:${y}px;rotate:${turn}deg;width:${size}px;box-sizing:border-box;
      padding:6px 6px 16px;border-radius:12px;background:#fff;box-shadow:0 4px 10px #7a2c4c38">
      <div style="display:grid;place-items:center;aspect-ratio:1;border-radius:8px;background:linear-gradient(140deg,${colours})">
      ${picture(code, 'width:76%;filter:drop-shadow(0 4px 4px #0003)')}</div></div>`;

  const dishes = [
    ['1f35d', '#FFEBC8,#FFD3A1'],
    ['1f957', '#DDF3DF,#BFE6C6'],
    ['1f370', '#FFE1F0,#F6C8E6'],
    ['1f32e', '#FFF3C4,#FFE08A'],
    ['1f363', '#E1EDFF,#C4D9FB'],
    ['1f95e', '#FFE7D1,#FFCFA8'],
    ['1f35c', '#FFDEDD,#FFC0BE'],
    ['1f953', '#F1E6FF,#DCC8FA'],
    ['1f951', '#E9F7D4,#CDEBA4'],
  ].map(
    ([
      code,
      colours,
    ]) => `<div style="display:grid;place-items:center;aspect-ratio:1;border-radius:10px;
      background:linear-gradient(140deg,${colours})">
      ${picture(code, 'width:72%;filter:drop-shadow(0 4px 4px #0003)')}</div>`,
  );
  const bar = (width) =>
    `<div style="width:${width}px;height:10px;border-radius:5px;background:#DDD8DF"></div>`;
  /** A profile with its plates. */
  const profile = `<div style="height:100%;overflow:hidden;background:linear-gradient(150deg,#FFE0D6,#FBE1F6 55%,#E9E2FF)">
    <div style="box-sizing:border-box;width:297px;margin:46px auto 0;padding:18px;border-radius:28px;background:#fff;
      box-shadow:0 14px 34px #7a2c4c2e">
      <div style="display:flex;align-items:center;gap:14px;margin-bottom:16px">
        <div style="display:grid;place-items:center;width:56px;height:56px;border-radius:50%;background:#CDEBF7">
          ${picture('1f469-200d-1f373', 'width:42px')}</div>
        <div style="display:grid;gap:10px">${bar(120)}${bar(76)}</div></div>
      <div style="display:grid;grid-template-columns:repeat(3,1fr);gap:6px">${dishes.join('')}</div></div></div>`;

  return {
    'your_plates_education_modal.webp': { width: 373, height: 392, scale: 2.5, html: profile },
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
