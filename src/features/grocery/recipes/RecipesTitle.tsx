/*
 * Renders the heading of the recipe row as one wide button with a chevron that follows
 * `isExpanded`. It holds no state: a press only calls `onPress`, and the parent passes the new
 * value back in.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useTranslation } from '#/i18n';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { TurningChevron } from '../items/TurningChevron';

/**
 * Both may be left out, as the skeleton does: the title is then drawn open and can't be pressed.
 */
type Props = { isExpanded?: boolean; onPress?: () => void };

/** Folds and opens the row of recipes below it. */
export function RecipesTitle({ isExpanded = true, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={isExpanded}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <Title3>{t('GroceryRecipeList.title')}</Title3>
      <TurningChevron isOpen={isExpanded} color={mainTheme.colors.neutral_7} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingStart: 18,
    paddingEnd: 16,
  },
});
