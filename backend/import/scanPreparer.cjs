// Runs in a thread of its own. The reader wants letters twice as high as they are in the app's small copies.
const { parentPort } = require('node:worker_threads');
const Jimp = require('jimp-compact');

const ENOUGH = 1_500_000;
// A few bytes can claim gigabytes there, and the app sends none.
delete Jimp.decoders['image/tiff'];

parentPort.on('message', async ({ bytes, turn, top }) => {
  try {
    const picture = await Jimp.read(Buffer.from(bytes));
    const { width, height } = picture.bitmap;
    if (turn) picture.rotate(turn);
    if (width * height < ENOUGH) picture.scale(2, Jimp.RESIZE_BICUBIC);
    if (top) picture.crop(0, 0, picture.bitmap.width, Math.min(top, picture.bitmap.height));
    parentPort.postMessage(await picture.deflateLevel(1).getBufferAsync('image/png'));
  } catch {
    parentPort.postMessage(undefined);
  }
});
