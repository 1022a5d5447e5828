import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBlankIngredient } from '#/core/recipes/isBlankIngredient';
import type { Recipe } from '#/core/recipes/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { NameFormBottomSheet, SwitchableItemList } from '#/features/grocery';
import { useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { Card } from '#/ui/layout/Card';
import { useBottomSheetCleanup } from '#/ui/sheets/useBottomSheetCleanup';
import { mainTheme } from '#/ui/theme';
import { useRecipeContext } from '../screen/RecipeContext';
import { reportFailure } from '../screen/reportFailure';
import { SectionGroup } from '../tabs/SectionGroup';
import { ingredientKey } from './chosenItems';
import { Header } from './Header';
import { IngredientListItem } from './IngredientListItem';
import { useAddToList } from './useAddToList';
import { useListChoices } from './useListChoices';

const { colors } = mainTheme;
const TEXTS = 'RecipePreviewScreenAddRecipeToGroceryList';

/** Which of a recipe's ingredients to buy, for how many people, and on which list. */
export function IngredientChoice({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { scale } = useRecipeContext();
  const userId = useAuth().user?.uid;
  const choices = (recipe.ingredients ?? [])
    .map((ingredient, index) => ({ ingredient, key: ingredientKey(ingredient, index) }))
    .filter(({ ingredient }) => !isBlankIngredient(ingredient));
  const [selection, setSelection] = useState(() => new Set(choices.map(({ key }) => key)));
  const { lists, isLoading, error, retry, handleCreateNewList } = useListChoices(userId);
  const adding = useAddToList({ recipe, selection, scale, userId });
  useBottomSheetCleanup();

  function toggleIngredient(key: string) {
    const next = new Set(selection);
    if (!next.delete(key)) next.add(key);
    setSelection(next);
  }

  function handleAddItemsPress() {
    if (error) {
      retry();
      return reportFailure('fetchGroceryLists', error);
    }
    dispatch(setActiveSheet({ sheet: 'SWITCH_LIST' }));
  }

  /** Whoever makes a list here means to fill it. The form closes meanwhile. */
  async function createList(name: string, listId: string) {
    await handleCreateNewList(name, listId);
    void adding.addIngredientsToList(listId, false);
  }

  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Header recipe={recipe} />
        <Card>
          <SectionGroup title={t(`${TEXTS}.Subtitle`)}>
            {choices.map(({ ingredient, key }, index) => (
              <IngredientListItem
                key={index}
                ingredient={ingredient}
                isChecked={selection.has(key)}
                onToggle={() => toggleIngredient(key)}
              />
            ))}
          </SectionGroup>
        </Card>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <FullWidthSolidButton
          text={t(`${TEXTS}.AddButton`, { count: selection.size })}
          borderRadius={8}
          hasBorder={false}
          isLoading={isLoading || adding.isSending}
          onPress={handleAddItemsPress}
        />
      </View>
      <SwitchableItemList
        items={lists}
        selectedItem={adding.pendingList}
        onSelectItem={adding.handleGroceryListSelection}
        itemType="GroceryList"
        listBehavior="select"
      />
      <NameFormBottomSheet itemType="GroceryList" onSubmit={createList} />
      <DialogueModal
        visible={adding.pendingList !== null}
        title={t(`${TEXTS}.DialogueModal.Title`)}
        body={t(`${TEXTS}.DialogueModal.Body`, { recipeName: recipe.name ?? '' })}
        primaryButtonText={t(`${TEXTS}.DialogueModal.PrimaryButtonText`)}
        primaryButtonAction={adding.handleReplaceRecipe}
        secondaryButtonText={t(`${TEXTS}.DialogueModal.SecondaryButtonText`)}
        secondaryButtonAction={adding.handleCancelDuplicate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.shade_1 },
  content: { gap: 20, padding: 18, paddingBottom: 140 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: 16,
    paddingHorizontal: 18,
    borderTopWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
  },
});
