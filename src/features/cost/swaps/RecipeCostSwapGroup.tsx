import { Pressable, StyleSheet, View } from 'react-native';
import { formatRecipeCostAmount } from '#/core/money/money';
import { triggerHaptic } from '#/platform/device/haptics';
import { pressedByKey } from '#/platform/screen/pressKey';
import { Icon } from '#/ui/icon/Icon';
import { LinearGradientText, Title5, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import type { RecipeCostSavingsRow } from '../rules/savingsRows';
import { RecipeCostGradientToggle } from './RecipeCostGradientToggle';

const { colors } = mainTheme;

type Props = {
  row: RecipeCostSavingsRow;
  currency: string;
  isSelected: boolean;
  saveBadgeLabel: string;
  /**
   * Takes no argument, so the caller has to bind it to this row's swap.
   */
  onToggle: () => void;
};

/** An ingredient and what could take its place; what the recipe does without is struck through. */
export function RecipeCostSwapGroup({
  row,
  currency,
  isSelected,
  saveBadgeLabel,
  onToggle,
}: Props) {
  // Only null counts as unknown; a value of 0 is still formatted as money.
  const amount = (value: number | null, otherwise: string) =>
    value === null ? otherwise : formatRecipeCostAmount(value, currency);
  // An unknown saving becomes an empty string, which is falsy, so the badge of an unchosen swap
  // stays empty instead of showing a lone minus sign.
  const savings = amount(row.savingsLocal, '');
  const substitute = row.substituteIngredient ?? '';
  // Exactly one of original and replacement is a style and the other is false, which React Native
  // ignores in a style.
  const original = isSelected && styles.struck;
  const replacement = !isSelected && styles.struck;

  // Shared by touch and the space key, so that both give the same haptic and report the same
  // change.
  function toggle() {
    triggerHaptic('selection');
    onToggle();
  }
  // The spoken label carries saveBadgeLabel in both states, though the visible badge shows it only
  // when the swap is chosen; aria-checked tells the states apart.
  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={isSelected}
      accessibilityLabel={`${row.originalIngredient} → ${substitute}, ${saveBadgeLabel}`}
      onPress={toggle}
      {...pressedByKey(' ', toggle)}
      style={styles.group}
    >
      <View style={styles.line}>
        <Title5 style={[styles.name, original]}>{row.originalIngredient}</Title5>
        <Title5 style={original}>{formatRecipeCostAmount(row.originalCostLocal, currency)}</Title5>
      </View>
      <View style={styles.line}>
        <Icon name="ArrowTurnDownRight" size={20} color={colors.primary_1} />
        <LinearGradientText style={styles.name}>
          <Title5 style={replacement}>{substitute}</Title5>
        </LinearGradientText>
        <LinearGradientText>
          <Title5 style={replacement}>{amount(row.substituteCostLocal, '—')}</Title5>
        </LinearGradientText>
      </View>
      <View style={[styles.line, styles.ends]}>
        <View style={[styles.badge, isSelected && styles.chosen]}>
          <Title6 style={isSelected ? styles.saving : [styles.noSaving, styles.struck]}>
            {isSelected ? saveBadgeLabel : savings && `-${savings}`}
          </Title6>
        </View>
        <RecipeCostGradientToggle isSelected={isSelected} />
      </View>
    </Pressable>
  );
}

/**
 * The badge's minHeight holds its shape when the saving is unknown and its text is empty.
 */
const styles = StyleSheet.create({
  group: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ends: { justifyContent: 'space-between' },
  name: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
  badge: {
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: colors.neutral_2,
  },
  chosen: { backgroundColor: colors.shade_5 },
  saving: { color: colors.primary_1 },
  noSaving: { color: colors.neutral_7 },
});
