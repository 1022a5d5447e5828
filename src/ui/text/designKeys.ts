import type { TextStyle } from 'react-native';

const satoshi =
  (weight: 'Bold' | 'Medium' | 'Regular' | 'Light') =>
  (fontSize: number, lineHeight?: number): TextStyle => ({
    fontFamily: `Satoshi-${weight}`,
    fontSize,
    ...(lineHeight !== undefined && { lineHeight }),
  });
const bold = satoshi('Bold');
const medium = satoshi('Medium');
const regular = satoshi('Regular');
const light = satoshi('Light');
const underlined = { textDecorationLine: 'underline' } as const;

const designStyles = {
  Display_1: bold(64),
  Display_2: bold(56),
  Display_3: bold(48),
  Display_4: bold(40),
  Display_5: bold(32, 40),
  Display_6: bold(24),
  Title_1: bold(28, 32),
  Title_2: bold(24, 28),
  Title_3: bold(20, 24),
  Title_4: bold(18, 24),
  Title_5: bold(16, 22),
  Title_6: bold(14, 20),
  Title_7: bold(12, 18),
  Subtitle_1: medium(20, 24),
  Subtitle_2: medium(18, 24),
  Subtitle_3: medium(16, 24),
  Subtitle_4: medium(14, 20),
  Subtitle_5: medium(12, 18),
  Body_1: regular(20, 24),
  Body_2: regular(18, 24),
  Body_3: regular(16, 22),
  Body_4: regular(14, 20),
  Body_5: regular(12, 18),
  Link_1: medium(20, 24),
  Link_2: medium(18, 24),
  Link_3: medium(16, 22),
  Link_4: medium(14, 20),
  Link_5: medium(12, 18),
  Caption_1: light(20, 24),
  Caption_2: light(18, 24),
  Caption_3: light(16, 22),
  Caption_4: light(14, 20),
  Caption_5: light(12, 18),
  Tab_1: bold(16, 22),
  Underline_1: { ...bold(18, 24), ...underlined },
  Underline_2: { ...bold(16, 22), ...underlined },
  Tag_1: medium(24, 28),
  Tag_2: medium(20, 24),
  Tag_3: medium(18, 24),
  Tag_4: medium(16, 22),
  Tag_5: medium(14, 18),
};

export type FontDesignKey = keyof typeof designStyles;

const fallback: TextStyle = { ...bold(18), ...underlined };

export function getFontStyleFromDesignKey(key: FontDesignKey): TextStyle {
  return { ...(Object.hasOwn(designStyles, key) ? designStyles[key] : fallback) };
}

const inter = (
  fontWeight: '500' | '600' | '700',
  fontSize: number,
  lineHeight?: number,
): TextStyle => ({
  fontFamily: 'Inter',
  fontWeight,
  fontSize,
  ...(lineHeight !== undefined && { lineHeight }),
});
const logo = (fontSize: number, lineHeight?: number): TextStyle => ({
  fontFamily: 'DMSerifDisplay',
  fontSize,
  ...(lineHeight !== undefined && { lineHeight }),
});

/** What `StyledText` draws with: two sizes and the tags differ from the styles above. */
export const styledTextStyles = {
  ...designStyles,
  Subtitle_3: medium(16, 22),
  Body_2: regular(16, 24),
  Tag_1: inter('500', 24, 28),
  Tag_2: inter('500', 20, 24),
  Tag_3: inter('500', 18, 24),
  Tag_4: inter('500', 16, 22),
  Tag_5: inter('500', 14, 18),
  Logo_1: logo(64),
  Logo_2: logo(48),
  Logo_3: logo(40, 55),
  Logo_4: logo(36),
  Logo_5: logo(24, 33),
  Logo_6: logo(32, 38),
  Number_1: inter('700', 20, 24),
  Number_2: inter('600', 16, 22),
  Number_3: inter('700', 13),
};
