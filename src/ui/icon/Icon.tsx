import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type SvgProps, SvgXml } from 'react-native-svg';

import type { Glyph } from './drawing';
import { flags } from './flags';
import { DEFAULT_ICON_SIZE, type GlyphColours, GlyphDrawing } from './GlyphDrawing';
import { glyphs } from './glyphs';

export type IconName = keyof typeof glyphs | keyof typeof flags;

export type IconProps = Omit<SvgProps, keyof GlyphColours | 'style'> &
  GlyphColours & {
    name: IconName;
    /** Width and height; without it the glyph keeps its own size. */
    size?: number;
    style?: StyleProp<ViewStyle>;
  };

export function Icon({ name, size, color, fill, stroke, style, ...svg }: IconProps) {
  if (name in flags) {
    const side = size ?? DEFAULT_ICON_SIZE;
    return (
      <View style={style}>
        <SvgXml xml={flags[name as keyof typeof flags]} width={side} height={side} {...svg} />
      </View>
    );
  }
  // Names can also come from outside, where no compiler checks them.
  const glyph: Glyph | undefined = glyphs[name as keyof typeof glyphs];
  if (!glyph) return <View style={[{ width: size, height: size }, style]} />;
  return (
    <View style={style}>
      <GlyphDrawing glyph={glyph} size={size} colours={{ color, fill, stroke }} svg={svg} />
    </View>
  );
}
