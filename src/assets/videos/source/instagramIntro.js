// A cooking video on somebody's phone is shared into the app and becomes a recipe there.
/* global context, box, clip, film, picture, shareSheet, text */

const pasta = {
  dish: 'dish',
  name: 'Lemon butter pasta',
  line: 'ready in 20 minutes',
  colors: ['#FFB36B', '#FF7A6B', '#B84D8F'],
  facts: '20 min   ·   2 servings',
  rows: [
    ['lemon', '1 lemon'],
    ['butter', '60 g butter'],
    ['garlic', '2 cloves of garlic'],
    ['cheese', '40 g parmesan'],
    ['herb', 'A handful of parsley'],
  ],
};

function paperPlane(x, y) {
  context.save();
  context.translate(x, y);
  context.strokeStyle = 'white';
  context.lineWidth = 3.5;
  context.lineJoin = 'round';
  context.stroke(new Path2D('M-15 -12 L16 -13 L1 15 L-4 0 Z M-4 0 L16 -13'));
  context.restore();
}

function post(time) {
  clip(time, pasta);
  box({ x: 108, y: 772, width: 48, height: 48, radius: 24 }, 'white');
  picture('cook', 132, 797, 42);
  text('miacooks', 168, 786, { font: 'Bold', color: 'white' });
  text('The easiest dinner of the week', 168, 811, { size: 15, color: 'white' });
  const beat = 1 + 0.12 * Math.max(0, Math.sin(time * 5));
  picture('heart', 420, 600, 40 * beat);
  paperPlane(420, 676);
  shareSheet(time);
}

film(post, pasta, [
  [1.2, 420, 676],
  [2.5, 226, 748],
]);
