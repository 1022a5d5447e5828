/*
 * Lists a recipe's steps in titled groups, where each step can be ticked and a named group is
 * marked done once its steps all are. The ticks belong to the caller: the tab reads them from a
 * set and passes the callbacks on as they are.
 */
import { StyleSheet, View } from 'react-native';

import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';

import { groupBySection } from '../sections';
import { RecipeTab } from '../tabs/RecipeTab';
import { SectionGroup } from '../tabs/SectionGroup';
import { DirectionItem, type TimePress } from './DirectionItem';

type Props = {
  recipe: Recipe;
  paddingBottom: number;
  /**
   * Holds places in the whole list, from 0, not places within a group.
   */
  checked: ReadonlySet<number>;
  /**
   * Should stay the same function between renders: DirectionItem is memoized, and a new one would
   * redraw every step.
   */
  onToggle: (index: number) => void;
  onTimePress: TimePress;
};

export function DirectionsTab({ recipe, paddingBottom, checked, onToggle, onTimePress }: Props) {
  const { t } = useTranslation();
  const groups = groupBySection(
    recipe.directions ?? [],
    'directions',
    t('RecipePreview.Directions'),
  );
  // A group whose isNamed is false never counts as done, even with all its steps ticked.
  return (
    <RecipeTab
      recipe={recipe}
      section="directions"
      isEmpty={groups.length === 0}
      paddingBottom={paddingBottom}
    >
      <View style={styles.groups}>
        {groups.map(({ title, isNamed, items }) => (
          <SectionGroup
            key={items[0]?.index}
            title={title}
            isDone={isNamed && items.every(({ index }) => checked.has(index))}
          >
            {items.map(({ item, index }) => (
              <DirectionItem
                key={index}
                direction={item}
                index={index}
                isChecked={checked.has(index)}
                onToggle={onToggle}
                onTimePress={onTimePress}
              />
            ))}
          </SectionGroup>
        ))}
      </View>
    </RecipeTab>
  );
}

const styles = StyleSheet.create({ groups: { gap: 14 } });
