// Lemon, potatoes and olives land beside roast chicken.
/* global serve */

serve({
  dish: 'chicken',
  colors: ['#FDFBD9', '#DDD36E'],
  guests: [
    { name: 'lemon', from: 0.4, angle: -2.4 },
    { name: 'potato', from: 1.0, angle: -0.7 },
    { name: 'olive', from: 1.6, angle: 0.75 },
    { name: 'herb', from: 2.2, angle: 2.4 },
  ],
});
