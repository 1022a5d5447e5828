import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isDmcaTakenDownRecipe } from '#/core/recipes/helpers';
import type { Recipe } from '#/core/recipes/records';
import { RecipeSectionEmptyState, useImportOutcomeContext } from '#/features/import';
import { useTranslation } from '#/i18n';
import { Card } from '#/ui/layout/Card';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { useRecipeContext } from '../screen/RecipeContext';
import { EmptySection } from './EmptySection';

type Props = {
  recipe: Recipe;
  section: 'ingredients' | 'directions';
  /** The list has no rows. */
  isEmpty: boolean;
  /** The list, in its card. */
  children: ReactNode;
  /** Cards below the list, which only make sense beside it. */
  below?: ReactNode;
  paddingBottom: number;
};

/** A tab's list, or what stands in its place while there is none. */
export function RecipeTab({ recipe, section, isEmpty, children, below, paddingBottom }: Props) {
  const { isLoading } = useRecipeContext();
  const { shouldForceImportOutcomePreview: hasFailed } = useImportOutcomeContext(recipe);
  const isTakenDown = isDmcaTakenDownRecipe(recipe);

  let content = children;
  if (isTakenDown) {
    content = <DmcaUnavailableTabBody />;
  } else if (hasFailed || (isEmpty && !isLoading)) {
    content = <EmptySection recipe={recipe} section={section} />;
  } else if (isEmpty) {
    content = <Lines />;
  }
  return (
    <View style={[styles.tab, { paddingBottom: 16 + paddingBottom }]}>
      <Card>{content}</Card>
      {!isTakenDown && !hasFailed && below}
    </View>
  );
}

function DmcaUnavailableTabBody() {
  const { t } = useTranslation();
  return (
    <RecipeSectionEmptyState
      size="compact"
      titleColor="#000000"
      title={t('RecipePreview.DmcaUnavailable')}
      subtitle={t('RecipePreview.DmcaUnavailableSubtext')}
    />
  );
}

const Lines = () => (
  <View style={styles.lines}>
    {(['100%', '95%', '88%', '92%', '85%'] as const).map((width) => (
      <Skeleton key={width} width={width} height={20} radius={10} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tab: { marginTop: 4, padding: 16, gap: 12 },
  lines: { gap: 20 },
});
