// Runs in a thread of its own: a large photo takes a second, in which nobody else would be answered.
const { parentPort } = require('node:worker_threads');
const Jimp = require('jimp-compact');

const LARGEST = 1440;

parentPort.on('message', async ({ bytes, sizes }) => {
  try {
    const picture = (await Jimp.read(Buffer.from(bytes))).background(0xffffffff);
    const { width, height } = picture.bitmap;
    const reduce = (scale) => {
      const copy = picture.clone();
      if (scale < 1) copy.resize(Math.round(width * scale), Jimp.AUTO, Jimp.RESIZE_BILINEAR);
      return copy.quality(82).getBufferAsync('image/jpeg');
    };
    const scale = Math.min(1, LARGEST / Math.max(width, height));
    const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
    // The shorter side fills the box, so that a square cut from the middle stays sharp.
    const scales = sizes.map((box) => Math.min(1, box / Math.min(width, height)));
    const files = await Promise.all([scale, ...scales].map(reduce));
    parentPort.postMessage({ size, files });
  } catch {
    parentPort.postMessage({});
  }
});
