/** The screens in the guide to importing, in points: as high as the picture area of a usual phone. */
export const SCREEN = { width: 412, height: 760 };

/** The demo recipes that the guide brings in: from a video, and from a page in the app's browser. */
export const FROM_VIDEO = { id: 'demo-recipe', name: 'Creamy garlic butter pasta' };
export const FROM_PAGE = { id: 'demo-web-recipe', name: 'One-tray lemon chicken and potatoes' };

export type Place = { x: number; y: number; width: number; height: number };

const around = (x: number, y: number, size: number): Place => ({
  x: x - size / 2,
  y: y - size / 2,
  width: size,
  height: size,
});

/** Where each picture has the button that the guide asks for. The pictures are drawn from this. */
export const buttons = {
  InstagramStep1: around(370, 568, 44),
  InstagramStep2: around(227, 632, 60),
  InstagramStep3: around(304, 522, 64),
  TiktokStep1: around(370, 572, 48),
  TiktokStep2: around(342, 556, 60),
  TiktokStep3: around(304, 560, 64),
  /** The new recipe in the kitchen, as the app really lays it out. */
  FinalStep1: { x: 18, y: 364, width: 180, height: 230 },
};
