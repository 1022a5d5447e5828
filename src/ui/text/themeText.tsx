import { Text, type TextProps, type TextStyle } from 'react-native';

import { wholeLetters } from '#/platform/screen/wholeLetters';
import { mainTheme } from '#/ui/theme';

import {
  fitting,
  TEXT_MAX_FONT_MULTIPLIER_CHROME,
  TEXT_MAX_FONT_MULTIPLIER_CONTENT,
  TEXT_MIN_SCALE_TAB,
} from './fontScale';
import { readFromRight } from './readFromRight';

const { typography, colors } = mainTheme;

/** On the left in every language: the layout isn't mirrored either. */
const base = { color: colors.text, textAlign: 'left' } as const;

function ThemeText({ font, style, children, ...text }: TextProps & { font: TextStyle }) {
  return (
    <Text
      {...text}
      {...fitting({ ...text, children }, font)}
      maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
      style={[base, wholeLetters(text.numberOfLines, children), font, style]}
    >
      {readFromRight(children)}
    </Text>
  );
}

function TabBarLabel({ font, style, ...text }: TextProps & { font: TextStyle }) {
  return (
    <Text
      {...text}
      maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CHROME}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={TEXT_MIN_SCALE_TAB}
      style={[{ color: colors.text }, font, style]}
    />
  );
}

const greySubtitle = { ...typography.subtitle3, color: colors.neutral_7 };
const boldNumber = { ...typography.number1, fontWeight: '700' } as const;

export const Title1 = (text: TextProps) => <ThemeText {...text} font={typography.title1} />;
export const Title2 = (text: TextProps) => <ThemeText {...text} font={typography.title2} />;
export const Title3 = (text: TextProps) => <ThemeText {...text} font={typography.title3} />;
export const Title4 = (text: TextProps) => <ThemeText {...text} font={typography.title4} />;
export const Title5 = (text: TextProps) => <ThemeText {...text} font={typography.title5} />;
export const Title6 = (text: TextProps) => <ThemeText {...text} font={typography.title6} />;
export const Title7 = (text: TextProps) => <ThemeText {...text} font={typography.title7} />;
export const Subtitle1 = (text: TextProps) => <ThemeText {...text} font={typography.subtitle1} />;
export const Subtitle2 = (text: TextProps) => <ThemeText {...text} font={typography.subtitle2} />;
export const Subtitle3 = (text: TextProps) => <ThemeText {...text} font={greySubtitle} />;
export const Subtitle4 = (text: TextProps) => <ThemeText {...text} font={typography.subtitle4} />;
export const Subtitle5 = (text: TextProps) => <ThemeText {...text} font={typography.subtitle5} />;
export const Display1 = (text: TextProps) => <ThemeText {...text} font={typography.display1} />;
export const Display2 = (text: TextProps) => <ThemeText {...text} font={typography.display2} />;
export const Display4 = (text: TextProps) => <ThemeText {...text} font={typography.display4} />;
export const Display5 = (text: TextProps) => <ThemeText {...text} font={typography.display5} />;
export const Body1 = (text: TextProps) => <ThemeText {...text} font={typography.body1} />;
export const Body2 = (text: TextProps) => <ThemeText {...text} font={typography.body2} />;
export const Body3 = (text: TextProps) => <ThemeText {...text} font={typography.body3} />;
export const Body4 = (text: TextProps) => <ThemeText {...text} font={typography.body4} />;
export const Body5 = (text: TextProps) => <ThemeText {...text} font={typography.body5} />;
export const Number1 = (text: TextProps) => <ThemeText {...text} font={boldNumber} />;
export const Logo1 = (text: TextProps) => <ThemeText {...text} font={typography.logo1} />;
export const Logo2 = (text: TextProps) => <ThemeText {...text} font={typography.logo2} />;
export const Logo3 = (text: TextProps) => <ThemeText {...text} font={typography.logo3} />;
export const Logo4 = (text: TextProps) => <ThemeText {...text} font={typography.logo4} />;
export const Logo5 = (text: TextProps) => <ThemeText {...text} font={typography.logo5} />;

export const TabBarLabelTitle = (text: TextProps) => (
  <TabBarLabel {...text} font={typography.title7} />
);
export const TabBarLabelSubtitle = (text: TextProps) => (
  <TabBarLabel {...text} font={typography.subtitle5} />
);
