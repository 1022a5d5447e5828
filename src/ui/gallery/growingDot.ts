const still = (k: number | number[]) => ({ a: 0, k });
const ease = { o: { x: 0.2, y: 0 }, i: { x: 0.2, y: 1 } };
const frames = { ip: 0, op: 30 };

/** The smallest animation file that shows something: a dot that grows for a second. */
export const GROWING_DOT = {
  v: '5.7.0',
  fr: 30,
  ...frames,
  w: 100,
  h: 100,
  assets: [],
  layers: [
    {
      ty: 4,
      ...frames,
      st: 0,
      ks: {
        p: still([50, 50]),
        s: {
          a: 1,
          k: [
            { t: 0, s: [0, 0], ...ease },
            { t: 30, s: [100, 100] },
          ],
        },
      },
      shapes: [
        { ty: 'el', p: still([0, 0]), s: still([90, 90]) },
        { ty: 'fl', c: still([1, 0.3, 0.2, 1]), o: still(100) },
      ],
    },
  ],
};
