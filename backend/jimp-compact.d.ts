/** The part of the package's interface that tests use; it ships no types of its own. */
declare module 'jimp-compact' {
  export default class Jimp {
    constructor(width: number, height: number, color: number);
    setPixelColor(color: number, x: number, y: number): this;
    getBufferAsync(type: 'image/jpeg' | 'image/png'): Promise<Buffer>;
  }
}
