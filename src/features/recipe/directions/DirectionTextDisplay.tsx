import { StyleSheet } from 'react-native';
import { spreadMixedNumbers } from '#/core/measurement/amountText';
import { useTranslation } from '#/i18n';
import { pressedByKey } from '#/platform/screen/pressKey';
import { Body2, Subtitle3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import type { DirectionToken, DirectionTokenType } from './directionTokens';

const { colors } = mainTheme;

const PLAIN: DirectionTokenType[] = ['word', 'punctuation', 'whitespace', 'unknown'];

/** A time stays on one line. */
const unbroken = (time: string) => spreadMixedNumbers(time).replace(/ /g, '\u00A0');

type Props = {
  tokens: DirectionToken[];
  isCompleted: boolean;
  onTimePress: (time: string) => void;
};

/** A step with its cooking times in colour, and numbers and measures in bold. */
export function DirectionTextDisplay({ tokens, isCompleted, onTimePress }: Props) {
  const { t } = useTranslation();
  if (tokens.length === 0) {
    return <Body2 style={styles.grey}>{t('RecipeDirectionsCard.addStep')}</Body2>;
  }
  return (
    <Subtitle3 style={[styles.plain, isCompleted && styles.completed]}>
      {tokens.map(({ type, value }, index) => {
        if (PLAIN.includes(type)) return value;
        const isTime = type === 'time';
        const onPress = () => onTimePress(value);
        const press = isTime && !isCompleted && { onPress, ...pressedByKey('Enter', onPress) };
        return (
          <Title5
            key={index}
            accessibilityRole={press ? 'link' : undefined}
            {...press}
            style={[isTime && styles.time, isCompleted && styles.completed]}
          >
            {isTime ? unbroken(value) : value}
          </Title5>
        );
      })}
    </Subtitle3>
  );
}

const styles = StyleSheet.create({
  grey: { color: colors.neutral_7 },
  plain: { color: colors.shade_2 },
  time: { color: colors.primary_1 },
  completed: { color: colors.neutral_7, textDecorationLine: 'line-through' },
});
