import { useId } from 'react';
import type { ColorValue } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

import { mainTheme } from '#/ui/theme';

import type { Glyph, Paint } from './drawing';

type Colour = ColorValue | null;

export type GlyphColours = { color?: Colour; fill?: Colour; stroke?: Colour };

export const DEFAULT_ICON_SIZE = 24;
const DEFAULT_COLOUR = mainTheme.colors.shade_2;

/**
 * Most glyphs have one colour, and callers name it as fill, as colour or as stroke; "transparent" asks
 * for the outline only and leaves the choice to the others.
 */
export function glyphTint(
  { color, fill, stroke }: GlyphColours,
  ownTint: string = DEFAULT_COLOUR,
): ColorValue {
  return [stroke, fill, color].find((colour) => colour && colour !== 'transparent') ?? ownTint;
}

type Props = {
  glyph: Glyph;
  size?: number;
  colours: GlyphColours;
  svg: SvgProps;
};

export function GlyphDrawing({ glyph, size, colours, svg }: Props) {
  const gradient = useId().replace(/\W/g, '');
  const height = size ?? glyph.ownSize ?? DEFAULT_ICON_SIZE;
  const width = size ?? (height * glyph.width) / glyph.height;

  const colourOf = (paint: Paint): ColorValue => {
    if (paint === 'tint') return glyphTint(colours, glyph.ownTint);
    if (paint === 'fill') return colours.fill ?? DEFAULT_COLOUR;
    return paint === 'gradient' ? `url(#${gradient})` : paint;
  };
  const [first, last] = mainTheme.gradients.primary;
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${glyph.width} ${glyph.height}`} {...svg}>
      {glyph.parts.some(({ paint }) => paint === 'gradient') && (
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={first} />
            <Stop offset="1" stopColor={last} />
          </LinearGradient>
        </Defs>
      )}
      {glyph.parts.map(({ d, paint, transform }, index) => (
        <Path key={index} d={d} fill={colourOf(paint)} transform={transform} />
      ))}
    </Svg>
  );
}
