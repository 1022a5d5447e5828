/*
 * Draws a profile's counts as a row of columns with lines between them, plus a placeholder row of
 * the same shape. The card and the row both ask useNeedsOwnLine: the card to choose where the row
 * goes, the row to choose its gap. Both must pass the same hasRecipes, or the spacing and the
 * place disagree.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { StyledPadding, StyledVerticalLine } from '#/ui/layout';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { FITTING_LINE, Subtitle4, Title4, useTextScale } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/** Null where the number isn't known. */
type Count = number | null;
export type Counts = { recipesCount: Count; platesCount: Count; reviewsCount: Count };

const LINE_HEIGHT = 32;
const UNKNOWN = '–';

/**
 * The order must match the counts array in ProfileCounts, which pairs them by index, and recipes
 * must stay first, since both places that leave them out drop the first entry.
 */
const LABELS = [
  'Settings.ProfileCard.Stats.Recipes',
  'Settings.ProfileCard.Stats.Plates',
  'Settings.ProfileCard.Stats.Reviews',
] as const;

/** What fits beside the photo on a narrow phone. */
const MOST_LETTERS = 22;
/** Its letters are wider. */
const CYRILLIC = /[а-я]/;

/** In some languages, or in large type, the labels are too long to stand beside the photo. */
export function useNeedsOwnLine(hasRecipes: boolean): boolean {
  const { t } = useTranslation();
  const scale = useTextScale();
  // Twenty letters at scale 1 count as 20 and fit within 22, but at scale 1.2 they count as 24 and
  // need their own line. Nineteen Cyrillic letters count as 22.8 at scale 1 and need it too.
  const letters = LABELS.slice(hasRecipes ? 0 : 1)
    .map((label) => t(label))
    .join('');
  return letters.length * scale * (CYRILLIC.test(letters) ? 1.2 : 1) > MOST_LETTERS;
}

/** How many recipes are in a kitchen is for friends. */
export function ProfileCounts({
  recipesCount,
  platesCount,
  reviewsCount,
  hasRecipes,
}: Counts & { hasRecipes: boolean }) {
  const { t } = useTranslation();
  const counts = [recipesCount, platesCount, reviewsCount];
  // Null becomes a dash further down, while 0 is shown as 0, because ?? replaces only null and
  // undefined.
  const columns = LABELS.map((label, index) => ({ label: t(label), count: counts[index] }));
  if (!hasRecipes) columns.shift();
  const isTight = useNeedsOwnLine(hasRecipes);
  return (
    <View style={[styles.row, isTight && styles.tight]}>
      {columns.map(({ label, count }, index) => (
        <Fragment key={label}>
          {index > 0 && <StyledVerticalLine height={LINE_HEIGHT} />}
          <View
            accessible
            accessibilityLabel={`${label}: ${count ?? UNKNOWN}`}
            style={styles.column}
          >
            <Title4>{count ?? UNKNOWN}</Title4>
            <Subtitle4 {...FITTING_LINE} style={styles.label}>
              {label}
            </Subtitle4>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

export const ProfileCountsSkeleton = () => (
  <View style={styles.row}>
    {[0, 1, 2].map((index) => (
      <Fragment key={index}>
        {index > 0 && <StyledVerticalLine height={LINE_HEIGHT} />}
        <View style={styles.column}>
          <Skeleton width={30} height={28} />
          <StyledPadding height={6} />
          <Skeleton width={48} height={20} />
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tight: { gap: 8 },
  column: { flexShrink: 1 },
  label: { color: mainTheme.colors.neutral_7 },
});
