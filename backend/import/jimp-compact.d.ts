/** The part of the package's interface that the back end uses; it ships no types of its own. */
declare module 'jimp-compact' {
  export default class Jimp {
    static read(bytes: Buffer): Promise<Jimp>;
    static readonly RESIZE_BILINEAR: string;
    static readonly AUTO: number;
    readonly bitmap: { width: number; height: number };
    clone(): Jimp;
    /** What is see-through gets this colour, written 0xRRGGBBAA. */
    background(color: number): this;
    quality(percent: number): this;
    resize(width: number, height: number, mode?: string): this;
    getBufferAsync(type: 'image/jpeg'): Promise<Buffer>;
  }
}
