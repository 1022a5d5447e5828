/*
 * Renders a step from tokens that DirectionItem has already made, after regrouping them so that
 * each time is a piece of its own. Times of an unfinished step become links that answer to a press
 * or the Enter key; the other pieces take the props handed down by the row. An empty token list
 * shows the prompt to add a step.
 */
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

/**
 * Never empty, so the first token can be read without a check.
 */
type Piece = [DirectionToken, ...DirectionToken[]];

/** What stands between two times, in one piece; each time by itself. */
function aroundTimes(tokens: DirectionToken[]): Piece[] {
  const pieces: Piece[] = [];
  for (const token of tokens) {
    const last = pieces.at(-1);
    // Joins only if neither side is a time: word, space, time, space, word becomes three pieces,
    // and two times in a row stay apart. Looking at the first token of the last piece is enough,
    // because a piece that starts with a time never grows.
    if (last && last[0].type !== 'time' && token.type !== 'time') last.push(token);
    else pieces.push([token]);
  }
  return pieces;
}

type Props = {
  tokens: DirectionToken[];
  isCompleted: boolean;
  /** Props for all but the times that can be pressed. */
  saidByRow: object;
  onTimePress: (time: string) => void;
};

/** A step with its cooking times in colour, and numbers and measures in bold. */
export function DirectionTextDisplay({ tokens, isCompleted, saidByRow, onTimePress }: Props) {
  const { t } = useTranslation();
  if (tokens.length === 0) {
    return <Body2 style={styles.grey}>{t('RecipeDirectionsCard.addStep')}</Body2>;
  }
  const look = [styles.plain, isCompleted && styles.completed];
  return (
    <Subtitle3 style={look}>
      {aroundTimes(tokens).map((piece, place) => {
        const [{ type, value }] = piece;
        if (type === 'time' && !isCompleted) {
          // Passes on the token's own value, not the displayed text, in which no-break spaces have
          // replaced the ordinary ones.
          const onPress = () => onTimePress(value);
          return (
            <Title5
              key={place}
              accessibilityRole="link"
              onPress={onPress}
              {...pressedByKey('Enter', onPress)}
              style={styles.time}
            >
              {unbroken(value)}
            </Title5>
          );
        }
        // Times of a completed step end up here too, so they get the row's props like the text
        // around them and can't be pressed.
        return (
          <Subtitle3 key={place} {...saidByRow} style={look}>
            {piece.map((token, index) => {
              if (PLAIN.includes(token.type)) return token.value;
              return (
                <Title5 key={index} style={isCompleted && styles.completed}>
                  {token.type === 'time' ? unbroken(token.value) : token.value}
                </Title5>
              );
            })}
          </Subtitle3>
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
