import { type Bytes, joined, textAt, viewOf } from './bytes';
import { onlyOrientation } from './tiff';

// A PNG file is a row of chunks, each with its length, its name, what it holds and a checksum.

const START = 8;

/** A capital letter begins the name of what every picture needs. The others give its look. */
const PICTURE = /^([A-Z]|tRNS|gAMA|cHRM|sRGB|iCCP|cICP|mDCV|cLLI|sBIT|bKGD|pHYs|acTL|fcTL|fdAT)/;

function checksum(bytes: Bytes): number {
  let sum = ~0;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 && 0xedb88320);
  }
  return ~sum >>> 0;
}

function chunk(name: Bytes, content: Bytes): Bytes {
  const whole = joined([new Uint8Array(4), name, content, new Uint8Array(4)]);
  const view = viewOf(whole);
  view.setUint32(0, content.length);
  view.setUint32(whole.length - 4, checksum(whole.subarray(4, -4)));
  return whole;
}

export function withoutPngDetails(file: Bytes): Bytes {
  const parts = [file.subarray(0, START)];
  const view = viewOf(file);
  for (let at = START; at + 12 <= file.length; ) {
    const end = at + 12 + view.getUint32(at);
    const name = textAt(file, at + 4, 4);
    if (name === 'eXIf') {
      const details = onlyOrientation(file.subarray(at + 8, end - 4));
      parts.push(chunk(file.subarray(at + 4, at + 8), details));
    } else if (PICTURE.test(name)) {
      parts.push(file.subarray(at, end));
    }
    if (name === 'IEND') break;
    at = end;
  }
  return joined(parts);
}
