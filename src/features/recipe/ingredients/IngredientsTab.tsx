/*
 * Lays out a recipe's ingredients as titled groups of tickable rows, with cards for cost, notes,
 * nutrition and reviews below them. Ticks belong to the caller: each row gets its state from
 * `checked` and reports back through `onToggle`, while scale and measurement system come from the
 * recipe context. During onboarding the cost card is left out and the nutrition panel cannot be
 * pressed. That panel also needs at least one ingredient group, not just nutrition data.
 */
import { StyleSheet, View } from 'react-native';

import { FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';
import { isBlankIngredient } from '#/core/recipes/isBlankIngredient';
import type { Recipe } from '#/core/recipes/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { RecipeCostCard } from '../cost/RecipeCostCard';
import { NotesCard } from '../notes/NotesCard';
import { NutritionPanelPreview } from '../nutrition/NutritionPanelPreview';
import { ReviewsCard } from '../reviews/ReviewsCard';
import { isOnboarding } from '../screen/modes';
import { useRecipeContext } from '../screen/RecipeContext';
import { groupBySection } from '../sections';
import { RecipeTab } from '../tabs/RecipeTab';
import { SectionGroup } from '../tabs/SectionGroup';
import { PresenterIngredientDisplayItem } from './PresenterIngredientDisplayItem';

type Props = {
  recipe: Recipe;
  paddingBottom: number;
  /**
   * Holds the indices that the grouped items carry, not positions within a group, so a tick stays
   * with its ingredient across sections.
   */
  checked: ReadonlySet<number>;
  onToggle: (index: number) => void;
};

export function IngredientsTab({ recipe, paddingBottom, checked, onToggle }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { mode, scale, system } = useRecipeContext();
  // A recipe without ingredients counts as an empty list. The blank test is handed to the
  // grouping, and the number of groups then decides whether the tab is empty.
  const groups = groupBySection(
    recipe.ingredients ?? [],
    'ingredients',
    t('RecipePreview.Ingredients'),
    isBlankIngredient,
  );

  // Reached only outside onboarding, so the feature is not counted as used there.
  function openFacts() {
    trackFeature(FeatureName.NUTRITION_FACTS, 'feature_used');
    dispatch(setActiveSheet({ sheet: 'NUTRITION_FACTS' }));
  }

  return (
    <RecipeTab
      recipe={recipe}
      section="ingredients"
      isEmpty={groups.length === 0}
      paddingBottom={paddingBottom}
      below={
        <>
          {!isOnboarding(mode) && <RecipeCostCard recipe={recipe} />}
          <NotesCard notes={recipe.notes ?? []} />
          {recipe.nutrition && groups.length > 0 && (
            <NutritionPanelPreview
              nutrition={recipe.nutrition}
              onPress={isOnboarding(mode) ? undefined : openFacts}
            />
          )}
          <ReviewsCard recipe={recipe} />
        </>
      }
    >
      <View style={styles.groups}>
        {groups.map(({ title, items }) => (
          <SectionGroup key={items[0]?.index} title={title}>
            {items.map(({ item, index }) => (
              <PresenterIngredientDisplayItem
                key={index}
                ingredient={item}
                scale={scale}
                system={system}
                index={index}
                isChecked={checked.has(index)}
                onToggle={onToggle}
              />
            ))}
          </SectionGroup>
        ))}
      </View>
    </RecipeTab>
  );
}

const styles = StyleSheet.create({ groups: { gap: 14 } });
