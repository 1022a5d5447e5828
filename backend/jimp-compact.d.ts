/** The part of the package's interface that tests use; it ships no types of its own. */
declare module 'jimp-compact' {
  export default class Jimp {
    static read(path: string): Promise<Jimp>;
    constructor(width: number, height: number, color: number);
    contrast(by: number): this;
    setPixelColor(color: number, x: number, y: number): this;
    getBufferAsync(type: 'image/jpeg' | 'image/png'): Promise<Buffer>;
  }
}
