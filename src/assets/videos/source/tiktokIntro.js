// A short cooking video is shared into the app with the arrow at its side.
/* global context, box, clip, film, picture, shareSheet, text */

const tacos = {
  dish: 'taco',
  name: 'Crispy corn tacos',
  line: 'one pan, 25 minutes',
  colors: ['#3BC4B2', '#2A7F9E', '#1B2A4A'],
  facts: '25 min   ·   3 servings',
  rows: [
    ['corn', '2 ears of corn'],
    ['avocado', '1 ripe avocado'],
    ['tomato', '2 tomatoes'],
    ['cheese', '80 g cheese'],
    ['pepper', '1 chilli'],
  ],
};

/**
 * Each path is drawn around the origin, which `shape` moves to its place in the column at x 424.
 */
const shapes = {
  bubble: 'M-17 13 L-14 4 A15 14 0 1 1 -6 11 Z',
  bookmark: 'M-11 -15 H11 V15 L0 6 L-11 15 Z',
  arrow: 'M3 -15 L19 -2 L3 11 V3 C-8 3 -14 7 -19 14 C-17 1 -10 -6 3 -7 Z',
};
function shape(name, y) {
  context.save();
  context.translate(424, y);
  context.fillStyle = 'white';
  context.fill(new Path2D(shapes[name]));
  context.restore();
}

/**
 * Later calls paint over earlier ones: the clip lies at the bottom and the share sheet on top.
 */
function video(time) {
  clip(time, tacos);
  box({ x: 400, y: 432, width: 48, height: 48, radius: 24 }, 'white');
  picture('cook', 424, 457, 42);
  // The heart swells from 42 to about 47; `Math.max` cuts off the negative half of the wave, so it
  // rests between beats.
  picture('heart', 424, 520, 42 * (1 + 0.12 * Math.max(0, Math.sin(time * 5))));
  shape('bubble', 580);
  shape('bookmark', 640);
  shape('arrow', 702);
  text('@juliskitchen', 108, 786, { font: 'Bold', color: 'white' });
  text('Wait for the crunch', 108, 811, { size: 15, color: 'white' });
  shareSheet(time);
}

// The point 424, 702 is where `video` draws the arrow; whoever moves one has to move the other.
film(video, tacos, [
  [1.2, 424, 702],
  [2.5, 226, 748],
]);
