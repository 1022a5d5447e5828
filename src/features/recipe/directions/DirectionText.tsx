/*
 * Splits a step's text into tokens and nests the emphasised ones inside a single text element.
 * Plain tokens are returned as bare strings and take on the surrounding style. An empty text shows
 * the prompt to add a step instead.
 */
import { StyleSheet } from 'react-native';

import { useTranslation } from '#/i18n';
import { Body2, Subtitle3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { type DirectionTokenType, tokenizeDirection } from './directionTokens';

const { colors } = mainTheme;

/**
 * A token type that isn't listed here comes out bold, and that goes for any type added later.
 */
const PLAIN: DirectionTokenType[] = ['word', 'punctuation', 'whitespace', 'unknown'];

type Props = {
  text: string;
  isCompleted: boolean;
  onTimePress: (time: string) => void;
};

/** A step with its cooking times in colour, and numbers and measures in bold. */
export function DirectionText({ text, isCompleted, onTimePress }: Props) {
  const { t } = useTranslation();
  if (!text) return <Body2 style={styles.grey}>{t('RecipeDirectionsCard.addStep')}</Body2>;
  return (
    <Subtitle3 style={[styles.plain, isCompleted && styles.completed]}>
      {tokenizeDirection(text).map(({ type, value }, index) => {
        if (PLAIN.includes(type)) return value;
        // In a completed step a time stays bold but loses its role and its handler. The completed
        // style comes last, so its grey also wins over the time colour.
        const canStart = type === 'time' && !isCompleted;
        return (
          <Title5
            key={index}
            accessibilityRole={canStart ? 'button' : undefined}
            onPress={canStart ? () => onTimePress(value) : undefined}
            style={[type === 'time' && styles.time, isCompleted && styles.completed]}
          >
            {value}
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
