import { StyleSheet, View } from 'react-native';

import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';

import { NotesCard } from '../notes/NotesCard';
import { NutritionPanelPreview } from '../nutrition/NutritionPanelPreview';
import { useRecipeContext } from '../screen/RecipeContext';
import { groupBySection } from '../sections';
import { RecipeTab } from '../tabs/RecipeTab';
import { SectionGroup } from '../tabs/SectionGroup';
import { PresenterIngredientDisplayItem } from './PresenterIngredientDisplayItem';

type Props = {
  recipe: Recipe;
  paddingBottom: number;
  checked: ReadonlySet<number>;
  onToggle: (index: number) => void;
};

export function IngredientsTab({ recipe, paddingBottom, checked, onToggle }: Props) {
  const { t } = useTranslation();
  const { scale, system } = useRecipeContext();
  const groups = groupBySection(
    recipe.ingredients ?? [],
    'ingredients',
    t('RecipePreview.Ingredients'),
  );
  return (
    <RecipeTab
      recipe={recipe}
      section="ingredients"
      paddingBottom={paddingBottom}
      below={
        <>
          <NotesCard notes={recipe.notes ?? []} />
          {recipe.nutrition && groups.length > 0 && (
            <NutritionPanelPreview nutrition={recipe.nutrition} />
          )}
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
