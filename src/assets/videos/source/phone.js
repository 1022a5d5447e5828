// What the films have in common that show somebody's phone: drawing, a tap, the share sheet, the new recipe.
/* global SIZE, context, images */

const INK = '#222222';
const GREY = '#717171';
const PHONE = { x: 70, y: 40, width: 400, height: 866, radius: 54 };
/**
 * Lies 14 inside the phone on all four sides, which makes the rim.
 */
const SCREEN = { x: 84, y: 54, width: 372, height: 838, radius: 42 };

/** From 0 to 1 between two moments, gently at both ends. */
function ease(time, from, to) {
  // Times outside the span are held at 0 or 1. A quarter of the way gives 0.0625 * 2.5, about
  // 0.16, and half gives 0.5. The two moments must differ, or the division can give NaN.
  const part = Math.min(Math.max((time - from) / (to - from), 0), 1);
  return part * part * (3 - 2 * part);
}
const mix = (from, to, part) => from + (to - from) * part;

/**
 * `radius` may also be a list of four corners, as the recipe's head uses it.
 */
function box({ x, y, width, height, radius }, fill) {
  context.beginPath();
  context.roundRect(x, y, width, height, radius);
  context.fillStyle = fill;
  context.fill();
}
/**
 * `y` is the middle of the line, not its baseline.
 */
function text(words, x, y, { size = 18, font = 'Medium', color = INK, align = 'left' } = {}) {
  context.font = `${size}px ${font}`;
  context.textAlign = align;
  context.textBaseline = 'middle';
  context.fillStyle = color;
  context.fillText(words, x, y);
}
/**
 * x and y are the centre: the origin moves there first, so the picture turns around its own
 * middle.
 */
function picture(name, x, y, size, turn = 0) {
  context.save();
  context.translate(x, y);
  context.rotate(turn);
  context.drawImage(images[name], -size / 2, -size / 2, size, size);
  context.restore();
}
/**
 * Runs diagonally across the screen's width with evenly spread colours: three stand at 0, 0.5 and
 * 1. It needs at least two, as one would divide by zero.
 */
function gradient(y, height, ...colors) {
  const fill = context.createLinearGradient(SCREEN.x, y, SCREEN.x + SCREEN.width, y + height);
  for (const [index, color] of colors.entries()) fill.addColorStop(index / (colors.length - 1), color);
  return fill;
}
/**
 * Multiplies the opacity already set, so nested layers fade together. It applies to each shape
 * drawn, not to the finished group, so overlapping shapes show through one another while fading.
 */
function inLayer(alpha, draw) {
  if (alpha <= 0) return;
  context.save();
  context.globalAlpha *= alpha;
  draw();
  context.restore();
}

function tap(time, at, x, y) {
  const grown = ease(time, at, at + 0.35);
  // Fading begins 0.25 seconds after the tap, before the circle is fully grown at 0.35, and ends
  // at 0.6.
  const shown = grown * (1 - ease(time, at + 0.25, at + 0.6));
  inLayer(shown * 0.45, () => {
    context.beginPath();
    // 7 radians is more than a full turn, so the circle closes.
    context.arc(x, y, mix(14, 34, grown), 0, 7);
    context.fillStyle = '#FFFFFF';
    context.strokeStyle = INK;
    context.lineWidth = 2;
    context.fill();
    context.stroke();
  });
}


const steam = (time) => {
  for (let wisp = 0; wisp < 3; wisp++) {
    // The wisps are a third of a cycle apart, and a cycle takes 1 / 0.55, about 1.8 seconds. The
    // sine below is 0 at both ends, which hides the jump back to the start.
    const rise = (time * 0.55 + wisp / 3) % 1;
    inLayer(Math.sin(rise * Math.PI) * 0.35, () => {
      context.beginPath();
      const x = 215 + wisp * 55;
      const y = 300 - rise * 110;
      context.moveTo(x, y + 46);
      context.bezierCurveTo(x - 20, y + 28, x + 20, y + 16, x, y);
      context.strokeStyle = 'white';
      context.lineWidth = 9;
      context.lineCap = 'round';
      context.stroke();
    });
  }
};

/** A cooking video that fills the screen. */
function clip(time, { dish, name, line, colors }) {
  box(SCREEN, gradient(SCREEN.y, SCREEN.height, ...colors));
  const sway = Math.sin(time * 2.2);
  picture(dish, 270, 410 + sway * 5, 300, sway * 0.04);
  steam(time);
  text(name, 270, 150, { size: 34, font: 'Bold', color: 'white', align: 'center' });
  text(line, 270, 190, { size: 20, color: 'white', align: 'center' });
}

/** Comes up 1.6 seconds into the film; the app's own button in it is at 226, 748. */
function shareSheet(time) {
  const up = ease(time, 1.6, 2.05);
  if (up <= 0) return;
  // Slides from the screen's lower edge at 892 up to 640.
  const y = mix(SCREEN.y + SCREEN.height, 640, up);
  inLayer(up * 0.35, () => box(SCREEN, '#000000'));
  box({ x: SCREEN.x, y, width: SCREEN.width, height: 300, radius: 28 }, 'white');
  box({ x: 246, y: y + 12, width: 48, height: 5, radius: 3 }, '#DDDDDD');
  text('Share to', 270, y + 44, { size: 18, font: 'Bold', align: 'center' });
  // The null keeps the place of the app itself: index 1 gives x = 137 + 89 = 226, and its logo
  // rests at y = 640 + 108 = 748. Moving either means moving the tap that aims at it.
  const apps = ['#59C36A', null, '#4D9DF5', '#F5B84D'];
  for (const [index, color] of apps.entries()) {
    const x = 137 + index * 89;
    const frame = { x: x - 32, y: y + 76, width: 64, height: 64, radius: 18 };
    if (color) {
      box(frame, color);
      inLayer(0.9, () => box({ x: x - 14, y: y + 98, width: 28, height: 20, radius: 8 }, 'white'));
      box({ x: x - 22, y: y + 154, width: 44, height: 8, radius: 4 }, '#EBEBEB');
    } else {
      // One unit larger on each side than the white box over it, which leaves a thin grey outline.
      box({ ...frame, x: x - 33, y: y + 75, width: 66, height: 66 }, '#EBEBEB');
      box(frame, 'white');
      picture('logo', x, y + 108, 46);
      text('Tavo', x, y + 158, { size: 15, font: 'Bold', align: 'center' });
    }
  }
}

/** What has become of it in the app, from 2.95 seconds on. */
function recipe(time, { dish, name, facts, rows }) {
  const shown = ease(time, 2.95, 3.35);
  inLayer(shown, () => {
    box(SCREEN, 'white');
    const head = { x: SCREEN.x, y: SCREEN.y, width: SCREEN.width, height: 330, radius: [42, 42, 0, 0] };
    box(head, gradient(SCREEN.y, 330, '#FFE1C9', '#FFD0D2'));
    // Begins at 300, the dish's size in the clip, and shrinks to 232.
    picture(dish, 270, 232, mix(300, 232, ease(time, 2.95, 3.6)));
    text(name, 112, 424, { size: 28, font: 'Bold' });
    text(facts, 112, 460, { size: 17, color: GREY });
    for (const [index, [drawing, words]] of rows.entries()) {
      // Rows follow one another by 0.18 seconds: the fifth starts at 4.17 and is there at 4.47,
      // before the message at 4.6.
      const at = 3.45 + index * 0.18;
      // The fifth row is centred at 776 and ends at 800, above the message's box at 818; a sixth,
      // at 840, would lie under it.
      const y = 520 + index * 64;
      inLayer(ease(time, at, at + 0.3), () => {
        const shift = mix(24, 0, ease(time, at, at + 0.3));
        box({ x: 112 + shift, y: y - 24, width: 48, height: 48, radius: 14 }, '#F7F7F7');
        picture(drawing, 136 + shift, y, 34);
        text(words, 176 + shift, y, { size: 19 });
      });
    }
  });
  const pop = ease(time, 4.6, 4.85);
  inLayer(pop, () => {
    box({ x: 142, y: mix(860, 828, pop) - 10, width: 256, height: 46, radius: 23 }, INK);
    text('Saved to your kitchen', 270, mix(860, 828, pop) + 13, { size: 17, font: 'Bold', color: 'white', align: 'center' });
  });
}

/** Seven seconds on a phone: `begin` draws what people see first, and the loop begins again with it. */
function film(begin, found, taps) {
  window.scene = {
    seconds: 7,
    // Draws a whole frame from `time` alone, starting with a white ground that covers the frame
    // before.
    draw(time) {
      context.fillStyle = 'white';
      context.fillRect(0, 0, SIZE.width, SIZE.height);
      context.save();
      context.shadowColor = 'rgba(34, 34, 34, 0.22)';
      context.shadowBlur = 36;
      context.shadowOffsetY = 14;
      box(PHONE, INK);
      // Drops the shadow again, so that it falls from the phone and not from what is drawn on it.
      context.restore();
      context.save();
      context.beginPath();
      context.roundRect(SCREEN.x, SCREEN.y, SCREEN.width, SCREEN.height, SCREEN.radius);
      // Keeps everything up to the next restore within the screen's rounded corners, such as a
      // sheet that is still below the edge.
      context.clip();
      begin(time);
      for (const [at, x, y] of taps) tap(time, at, x, y);
      recipe(time, found);
      // Fades the beginning in over the recipe, with times from -0.4 up to 0, so `begin` has to
      // cope with negative ones. At 7 seconds it shows its moment 0, just where the loop starts
      // again.
      inLayer(ease(time, 6.6, 7), () => begin(time - 7));
      context.restore();
      // Drawn last and outside the clip, so it stays on top of whatever the screen shows.
      box({ x: 222, y: 66, width: 96, height: 26, radius: 13 }, INK);
    },
  };
}
