// Garlic, butter and herbs land on a plate of pasta.
/* global serve */

serve({
  dish: 'dish',
  colors: ['#FFF1D6', '#F6C27A'],
  guests: [
    { name: 'garlic', from: 0.4, angle: -2.4 },
    { name: 'butter', from: 1.0, angle: -0.7 },
    { name: 'herb', from: 1.6, angle: 0.75 },
    { name: 'cheese', from: 2.2, angle: 2.4 },
  ],
});
