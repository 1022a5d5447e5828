import type { ReactNode } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';

import { wholeLetters } from '#/platform/screen/wholeLetters';
import { colors } from '#/ui/theme';

import { styledTextStyles } from './designKeys';
import { fitting, TEXT_MAX_FONT_MULTIPLIER_CONTENT } from './fontScale';
import { readFromRight } from './readFromRight';

type Props = TextProps & {
  color?: string;
  textAlign?: TextStyle['textAlign'];
  textDecorationLine?: TextStyle['textDecorationLine'];
};

function DesignText({
  font,
  color = colors.shade_2,
  textAlign = 'left',
  textDecorationLine = 'none',
  style,
  children,
  ...text
}: Props & { font: TextStyle }) {
  return (
    <Text
      {...text}
      {...fitting({ ...text, children }, font)}
      maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
      style={[
        { color, textAlign, textDecorationLine },
        wholeLetters(text.numberOfLines, children),
        font,
        style,
      ]}
    >
      {readFromRight(children)}
    </Text>
  );
}

/** Text components by design key: `<StyledText.Title_4>`. */
export const StyledText = Object.fromEntries(
  Object.entries(styledTextStyles).map(([key, font]) => [
    key,
    (text: Props) => <DesignText {...text} font={font} />,
  ]),
) as Record<keyof typeof styledTextStyles, (text: Props) => ReactNode>;
