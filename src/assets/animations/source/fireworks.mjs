// Draws the fireworks of the celebrations: node src/assets/animations/source/fireworks.mjs
import { writeFileSync } from 'node:fs';
import { zip } from './zip.mjs';

const WIDTH = 412;
const HEIGHT = 892;
const FRAMES_PER_SECOND = 60;
/** From the rocket's start until its sparks burst, and until the last of them has gone out. */
const RISE = 20;
/**
 * Both are counted in frames: at 60 a second, 20 is a third of a second and 84 is 1.4 seconds.
 */
const GLOW = 84;

/** Where each rocket bursts, how far its sparks fly, when it starts, and its two colours. */
const rockets = [
  { x: 206, y: 285, reach: 158, start: 0, colours: ['#FF5059', '#FFC24B'] },
  { x: 92, y: 190, reach: 108, start: 13, colours: ['#DF75E4', '#8C7BFF'] },
  { x: 322, y: 160, reach: 118, start: 24, colours: ['#FFA51F', '#FF5059'] },
  { x: 86, y: 452, reach: 104, start: 38, colours: ['#35B8F5', '#7BE0C3'] },
  { x: 330, y: 420, reach: 122, start: 50, colours: ['#DF75E4', '#FF7FA6'] },
  { x: 200, y: 142, reach: 142, start: 64, colours: ['#FFC24B', '#34C759'] },
  { x: 210, y: 590, reach: 116, start: 76, colours: ['#FF5059', '#DF75E4'] },
];
// The player stops at the last frame, so that one is empty.
const END = Math.max(...rockets.map(({ start }) => start)) + RISE + GLOW + 3;

/**
 * Lottie's form of a fixed value, with `a` at 0; in the animated form `a` is 1 and `k` lists
 * keyframes.
 */
const still = (k) => ({ a: 0, k });
/**
 * Handles of the timing curve: `o` leaves one keyframe, `i` enters the next.
 */
const FAST_THEN_SLOW = { o: { x: [0.12], y: [0.62] }, i: { x: [0.35], y: [1] } };
const SLOW_THEN_FAST = { o: { x: [0.5], y: [0] }, i: { x: [0.9], y: [0.7] } };
/** Moves through `[frame, value]`, … */
const moving = (ease, ...keys) => ({
  a: 1,
  k: keys.map(([t, value]) => ({ t, s: [value].flat(), ...ease })),
});

/**
 * Lottie takes channels from 0 to 1: '#FF5059' gives about [1, 0.31, 0.35].
 */
const rgb = (hex) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);
const place = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0) };
/**
 * The given transform is spread last, so it replaces just those neutral values it names.
 */
const group = (it, transform = {}) => ({
  ty: 'gr',
  it: [...it, { ty: 'tr', ...place, o: still(100), ...transform }],
});
/**
 * Shapes are drawn around their own zero point and the layer carries them to x, y, sinking by
 * `fall` during its life.
 */
const layer = (shapes, { x, y, from, to, fall }) => ({
  ty: 4,
  ip: from,
  op: to,
  st: 0,
  ks: { ...place, p: moving(SLOW_THEN_FAST, [from, [x, y]], [to, [x, y + fall]]), o: still(100) },
  shapes,
});

/**
 * Tangents of zero keep the path straight.
 */
const line = (from, to, colour, width) => [
  { ty: 'sh', ks: still({ c: false, v: [from, to], i: Array(2).fill([0, 0]), o: Array(2).fill([0, 0]) }) },
  { ty: 'st', c: still([...rgb(colour), 1]), o: still(100), w: still(width), lc: 2, lj: 2 },
];

/** Sparks that fly off in all directions: a streak that its end catches up with, and a dot ahead. */
function ring({ burst, reach, colour, count, turn, width }) {
  const gone = burst + GLOW;
  // Up is negative, so every spark is drawn flying straight up; the copies turn it into the other
  // directions.
  const out = moving(FAST_THEN_SLOW, [burst, [0, -8]], [burst + 46, [0, -reach]]);
  // The trim's end reaches the tip 46 frames after the burst and its start 12 frames later, which
  // leaves nothing of the streak.
  const streak = group([
    ...line([0, -8], [0, -reach], colour, width),
    {
      ty: 'tm',
      s: moving(FAST_THEN_SLOW, [burst + 7, 0], [burst + 58, 100]),
      e: moving(FAST_THEN_SLOW, [burst, 0], [burst + 46, 100]),
      o: still(0),
      m: 1,
    },
  ]);
  // Shares frames and easing with the streak's end and so stays at its tip, then fades from frame
  // 40 after the burst.
  const dot = group(
    [
      { ty: 'el', p: still([0, 0]), s: still([width * 1.9, width * 1.9]) },
      { ty: 'fl', c: still([...rgb(colour), 1]), o: still(100) },
    ],
    { p: out, o: moving(SLOW_THEN_FAST, [burst + 40, 100], [gone, 0]) },
  );
  // 16 sparks stand 22.5 degrees apart, 12 stand 30 apart.
  const copies = {
    ty: 'rp',
    c: still(count),
    o: still(0),
    m: 1,
    tr: { ...place, r: still(360 / count), so: still(100), eo: still(100) },
  };
  // A repeater copies what is listed before it in its group, so it has to come last.
  return group([dot, streak, copies], { r: still(turn) });
}

function firework({ x, y, reach, start, colours: [outer, inner] }) {
  const burst = start + RISE;
  // From the burst to 20 below the picture's lower edge: 892 - 285 + 20 = 627 for the first
  // rocket.
  const below = HEIGHT - y + 20;
  const rocket = group([
    ...line([0, below], [0, 0], outer, 3),
    {
      ty: 'tm',
      s: moving(FAST_THEN_SLOW, [start, 0], [burst + 6, 100]),
      e: moving(FAST_THEN_SLOW, [start, 0], [burst, 100]),
      o: still(0),
      m: 1,
    },
  ]);
  // The inner ring opens 3 frames later, reaches 64 percent as far and is turned 11 degrees
  // further.
  const rings = [
    ring({ burst, reach, colour: outer, count: 16, turn: start, width: 4 }),
    ring({ burst: burst + 3, reach: reach * 0.64, colour: inner, count: 12, turn: start + 11, width: 3.4 }),
  ];
  return [
    layer(rings, { x, y, from: burst, to: burst + GLOW, fall: 46 }),
    layer([rocket], { x, y, from: start, to: burst + 6, fall: 0 }),
  ];
}

const animation = {
  v: '5.7.0',
  fr: FRAMES_PER_SECOND,
  ip: 0,
  op: END,
  w: WIDTH,
  h: HEIGHT,
  assets: [],
  layers: rockets.flatMap(firework).map((drawn, index) => ({ ...drawn, ind: index + 1 })),
};
const manifest = {
  version: '1.0',
  generator: 'Tavo',
  animations: [{ id: 'fireworks', loop: false, autoplay: true, speed: 1, direction: 1 }],
};

/**
 * The file's name has to match the `id` in the manifest.
 */
const file = zip({
  'manifest.json': JSON.stringify(manifest),
  'animations/fireworks.json': JSON.stringify(animation),
});
writeFileSync(new URL('../firstRecipeFireworks.lottie', import.meta.url), file);
console.log(`${(END / FRAMES_PER_SECOND).toFixed(1)} s, ${Math.ceil(file.length / 1024)} KB`);
