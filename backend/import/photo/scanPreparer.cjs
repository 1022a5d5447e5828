// Runs in a thread of its own. The reader wants dark letters, twice as high as they are in the app's small copies.
const { parentPort } = require('node:worker_threads');
const Jimp = require('jimp-compact');

const ENOUGH = 1_500_000;
const MOST = 4_000_000;

async function prepare(bytes) {
  const picture = (await Jimp.read(Buffer.from(bytes))).background(0xffffffff);
  const { width, height } = picture.bitmap;
  if (width * height > MOST) picture.scale(Math.sqrt(MOST / width / height), Jimp.RESIZE_BILINEAR);
  picture.greyscale();
  if (width * height < ENOUGH) picture.scale(2, Jimp.RESIZE_BICUBIC);
  const shades = shadesOf(picture.bitmap);
  const inverted = shades.map((shade) => 255 - shade);
  const [dark, light] = hasLightLetters(shades) ? [inverted, shades] : [shades, inverted];
  // The plainest of all formats
  const size = { width: picture.bitmap.width, height: picture.bitmap.height };
  const head = Buffer.from(`P5 ${size.width} ${size.height} 255\n`);
  const [upright, lightLetters] = [dark, light].map((made) => Buffer.concat([head, made]));
  return { ...size, upright, upsideDown: Buffer.concat([head, dark.toReversed()]), lightLetters };
}

function shadesOf({ data }) {
  const shades = new Uint8Array(data.length / 4);
  for (let i = 0; i < shades.length; i++) shades[i] = data[4 * i];
  return shades;
}

/** Strokes are thin: they differ from what is on both sides of them, as the edge of something large doesn't. */
function hasLightLetters(shades) {
  let sum = 0;
  for (let i = 12; i < shades.length - 12; i++) {
    sum += (2 * shades[i] - shades[i - 12] - shades[i + 12]) ** 3;
  }
  return sum > 0;
}

parentPort.on('message', (bytes) =>
  prepare(bytes).then(
    (made) => parentPort.postMessage(made),
    () => parentPort.postMessage(undefined),
  ),
);
