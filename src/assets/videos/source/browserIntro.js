// A recipe is found on the web with the app's own browser, and saved from its page.
/* global SCREEN, GREY, INK, box, ease, film, gradient, inLayer, mix, picture, text */

const soup = {
  dish: 'soup',
  name: 'Golden carrot soup',
  facts: '30 min   ·   4 servings',
  rows: [
    ['carrot', '600 g carrots'],
    ['onion', '1 onion'],
    ['garlic', '2 cloves of garlic'],
    ['butter', '30 g butter'],
    ['herb', 'A handful of parsley'],
  ],
};
/**
 * With the width of 324 the content ends at 432, which leaves 24 on both sides of the screen.
 */
const LEFT = 108;
const WIDTH = 324;

function addressBar(words) {
  box({ x: SCREEN.x, y: SCREEN.y, width: SCREEN.width, height: 112, radius: 0 }, 'white');
  box({ x: LEFT, y: 112, width: WIDTH, height: 42, radius: 21 }, '#F1F1F4');
  text(words, 270, 134, { size: 16, color: GREY, align: 'center' });
}

/**
 * Grey bars stand for running text, one for each width given, 20 apart.
 */
function lines(x, y, ...widths) {
  for (const [index, width] of widths.entries()) {
    box({ x, y: y + index * 20, width, height: 9, radius: 5 }, '#E6E6EA');
  }
}

function results() {
  box(SCREEN, 'white');
  addressBar('carrot soup recipe');
  const found = [
    ['soup', 'Golden carrot soup'],
    ['carrot', 'Carrot and ginger'],
    ['onion', 'A soup for Sundays'],
    ['herb', 'Ten quick soups'],
  ];
  // Entries start at 186, 336, 486 and 636.
  for (const [index, [drawing, title]] of found.entries()) {
    const y = 186 + index * 150;
    box({ x: LEFT, y, width: 112, height: 112, radius: 20 }, '#FFF1DE');
    picture(drawing, LEFT + 56, y + 56, 84);
    text(title, LEFT + 128, y + 24, { size: 18, font: 'Bold' });
    lines(LEFT + 128, y + 48, 186, 170, 120);
  }
}

function page(time) {
  box(SCREEN, 'white');
  // The page moves up by 40 and rests at 2.3 seconds, before the tap on the button at 2.5.
  const scrolled = 40 * ease(time, 1.7, 2.3);
  box({ x: SCREEN.x, y: 166 - scrolled, width: SCREEN.width, height: 270, radius: 0 }, gradient(166, 270, '#FFE3B8', '#FFC27A'));
  picture('soup', 270, 301 - scrolled, 220);
  text('Golden carrot soup', LEFT, 474 - scrolled, { size: 28, font: 'Bold' });
  lines(LEFT, 508 - scrolled, 318, 300, 324, 210);
  text('Ingredients', LEFT, 622 - scrolled, { size: 20, font: 'Bold' });
  lines(LEFT, 650 - scrolled, 180, 140, 200, 160, 190);
  // Drawn after the content, as is the button below, so that what scrolls passes beneath them.
  addressBar('smallstove.example');
  box({ x: SCREEN.x, y: 772, width: SCREEN.width, height: 120, radius: 0 }, 'white');
  box({ x: LEFT, y: 792, width: WIDTH, height: 58, radius: 14 }, gradient(792, 58, '#FF5059', '#DF75E4'));
  text('Save this recipe on Tavo', 270, 822, { size: 19, font: 'Bold', color: 'white', align: 'center' });
}

function browser(time) {
  results();
  // The page fades in over the results after the first tap. Before 1.3 seconds, and at the
  // negative times used for the loop, just the results show.
  inLayer(ease(time, 1.3, 1.6), () => page(time));
}

// Each tap is a second and a place: the first hits the top result, whose picture spans 186 to 298,
// the second the button from 792 to 850.
film(browser, soup, [
  [1, 270, 242],
  [2.5, 270, 822],
]);
