import { useId } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps, SvgXml } from 'react-native-svg';

import { mainTheme } from '#/ui/theme';

import type { Glyph, Paint } from './drawing';
import { flags } from './flags';
import { glyphs } from './glyphs';

export type IconName = keyof typeof glyphs | keyof typeof flags;

type Colour = ColorValue | null;

export type IconProps = Omit<SvgProps, 'color' | 'fill' | 'stroke' | 'style'> & {
  name: IconName;
  /** Width and height; without it the glyph keeps its own size. */
  size?: number;
  color?: Colour;
  fill?: Colour;
  stroke?: Colour;
  style?: StyleProp<ViewStyle>;
};

const DEFAULT_COLOUR = mainTheme.colors.shade_2;
const DEFAULT_SIZE = 24;

/**
 * Most glyphs have one colour, and callers name it as fill, as colour or as stroke; "transparent" asks
 * for the outline only and leaves the choice to the others.
 */
export function glyphTint(
  { color, fill, stroke }: Pick<IconProps, 'color' | 'fill' | 'stroke'>,
  ownTint: string = DEFAULT_COLOUR,
): ColorValue {
  return [stroke, fill, color].find((colour) => colour && colour !== 'transparent') ?? ownTint;
}

export function Icon({ name, size, color, fill, stroke, style, ...svg }: IconProps) {
  if (name in flags) {
    const side = size ?? DEFAULT_SIZE;
    return (
      <View style={style}>
        <SvgXml xml={flags[name as keyof typeof flags]} width={side} height={side} {...svg} />
      </View>
    );
  }
  const glyph: Glyph = glyphs[name as keyof typeof glyphs];
  return (
    <View style={style}>
      <GlyphDrawing glyph={glyph} size={size} colours={{ color, fill, stroke }} svg={svg} />
    </View>
  );
}

type DrawingProps = {
  glyph: Glyph;
  size?: number;
  colours: Pick<IconProps, 'color' | 'fill' | 'stroke'>;
  svg: SvgProps;
};

function GlyphDrawing({ glyph, size, colours, svg }: DrawingProps) {
  const gradient = useId().replace(/\W/g, '');
  const height = size ?? glyph.ownSize ?? DEFAULT_SIZE;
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
