import { lineOutlines, logoOutlines } from './outlines';

/**
 * What paints a part of a glyph: the colour that the caller asks for ("tint"), only the caller's fill
 * ("fill", which may be transparent), the brand's gradient ("gradient"), or else a colour of its own.
 */
export type Paint = string;

type Part = { d: string; paint: Paint; transform?: string };

export type Glyph = {
  /** The area that the parts are drawn in. */
  width: number;
  height: number;
  parts: Part[];
  /** Replaces the usual dark tint as long as the caller gives no colour. */
  ownTint?: string;
  /** Height in points when the caller names no size; 24 without it. */
  ownSize?: number;
};

export function line(name: keyof typeof lineOutlines, paint: Paint = 'tint'): Glyph {
  return { width: 256, height: 256, parts: [{ d: lineOutlines[name], paint }] };
}

export function logo(name: keyof typeof logoOutlines, paint: Paint = 'tint'): Glyph {
  return { width: 24, height: 24, parts: [{ d: logoOutlines[name], paint }] };
}

export function tinted(ownTint: string, glyph: Glyph): Glyph {
  return { ...glyph, ownTint };
}

/** Shrinks a glyph about its centre. */
export function scaled(scale: number, glyph: Glyph): Glyph {
  const margin = (1 - scale) / 2;
  const transform = `translate(${glyph.width * margin} ${glyph.height * margin}) scale(${scale})`;
  return { ...glyph, parts: glyph.parts.map((part) => ({ ...part, transform })) };
}

export function over(below: Glyph, above: Glyph): Glyph {
  return { ...below, parts: [...below.parts, ...above.parts] };
}

/** The path of a filled circle. */
export function disc(x: number, y: number, radius: number): string {
  const across = 2 * radius;
  return `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${across} 0a${radius} ${radius} 0 1 0 ${-across} 0`;
}
