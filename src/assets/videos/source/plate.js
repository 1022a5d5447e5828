// A dish on its plate turns slowly, and what goes with it lands around it.
/* global SIZE, context, images */

const MIDDLE = SIZE.width / 2;

/**
 * Clamps the share of the way to 0..1, then smooths both ends: from 2 to 2.6, time 2.3 gives a
 * share of 0.5 and a result of 0.5.
 */
function ease(time, from, to) {
  const part = Math.min(Math.max((time - from) / (to - from), 0), 1);
  return part * part * (3 - 2 * part);
}

function picture(name, x, y, size, turn) {
  context.save();
  // The origin moves to the picture's middle first, so that it turns about itself and not about
  // the canvas corner.
  context.translate(x, y);
  context.rotate(turn);
  context.drawImage(images[name], -size / 2, -size / 2, size, size);
  context.restore();
}

function disc(radius, fill) {
  context.beginPath();
  context.arc(MIDDLE, MIDDLE, radius, 0, 7);
  context.fillStyle = fill;
  context.fill();
}

function draw(time, { dish, guests, colors }) {
  const ground = context.createRadialGradient(MIDDLE, MIDDLE, 60, MIDDLE, MIDDLE, SIZE.width * 0.75);
  ground.addColorStop(0, colors[0]);
  ground.addColorStop(1, colors[1]);
  context.fillStyle = ground;
  context.fillRect(0, 0, SIZE.width, SIZE.height);

  context.save();
  // Set between save and restore, so that only the lower disc casts a shadow.
  context.shadowColor = 'rgba(90, 50, 0, 0.3)';
  context.shadowBlur = 36;
  context.shadowOffsetY = 14;
  disc(186, '#FFFFFF');
  context.restore();
  disc(150, '#F4F1EC');
  picture(dish, MIDDLE, MIDDLE, 232 + 6 * Math.sin(time * 1.6), 0.05 * Math.sin(time * 1.2));

  for (const { name, from, angle } of guests) {
    const landed = ease(time, from, from + 0.6);
    if (!landed) continue;
    // A guest comes in from 340 to 210 off the middle, while its turn of 1.5 radians unwinds to a
    // slight sway.
    const distance = 340 - 130 * landed;
    const x = MIDDLE + distance * Math.cos(angle);
    const y = MIDDLE + distance * Math.sin(angle);
    picture(name, x, y, 96, (1 - landed) * 1.5 + 0.08 * Math.sin(time * 2 + angle));
  }
}

const serve = (served) => {
  window.scene = { draw: (time) => draw(time, served), seconds: 4 };
};
