/** How many points a picture says it has, before anything is reserved for them. None for other files. */
export function pointsOf(bytes: Buffer): number {
  const read = FORMATS.find(
    ([mark, at]) => bytes.toString('latin1', at, at + mark.length) === mark,
  );
  try {
    return read?.[2](bytes) ?? 0;
  } catch {
    // It ends before it has said so.
    return 0;
  }
}

const FORMATS: [mark: string, at: number, read: (bytes: Buffer) => number][] = [
  ['\xff\xd8', 0, ofJpeg],
  ['PNG', 1, (bytes) => bytes.readUInt32BE(16) * bytes.readUInt32BE(20)],
  ['GIF8', 0, ofGif],
  ['WEBPVP8 ', 8, (bytes) => (bytes.readUInt16LE(26) & 0x3fff) * (bytes.readUInt16LE(28) & 0x3fff)],
  ['WEBPVP8L', 8, ofLosslessWebp],
  ['WEBPVP8X', 8, (bytes) => (bytes.readUIntLE(24, 3) + 1) * (bytes.readUIntLE(27, 3) + 1)],
  ['BM', 0, (bytes) => Math.abs(bytes.readInt32LE(18) * bytes.readInt32LE(22))],
];

/** The largest of its frames, of which a true picture has one. Phones append films and the like. */
function ofJpeg(bytes: Buffer): number {
  let points = 0;
  for (let at = bytes.indexOf(0xff, 2); at >= 0 && at + 1 < bytes.length; ) {
    const marker = bytes.readUInt8(at + 1);
    if (marker === 0xd9) break;
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) {
      points = Math.max(points, bytes.readUInt16BE(at + 5) * bytes.readUInt16BE(at + 7));
    }
    // Within the picture's own data these stand alone; all others tell their length.
    const isAlone = marker <= 0x01 || marker === 0xff || (marker >= 0xd0 && marker <= 0xd8);
    const next = at + (isAlone ? 1 : 2 + bytes.readUInt16BE(at + 2));
    at = bytes.indexOf(0xff, next);
  }
  return points;
}

/** The screen, or its first picture where that is larger. */
function ofGif(bytes: Buffer): number {
  const tableSize = (flags: number) => (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0);
  let at = 13 + tableSize(bytes.readUInt8(10));
  while (bytes.readUInt8(at) === 0x21) {
    at += 2;
    while (bytes.readUInt8(at) > 0) at += 1 + bytes.readUInt8(at);
    at += 1;
  }
  const screen = bytes.readUInt16LE(6) * bytes.readUInt16LE(8);
  return Math.max(screen, bytes.readUInt16LE(at + 5) * bytes.readUInt16LE(at + 7));
}

function ofLosslessWebp(bytes: Buffer): number {
  const bits = bytes.readUInt32LE(21);
  return ((bits & 0x3fff) + 1) * (((bits >>> 14) & 0x3fff) + 1);
}
