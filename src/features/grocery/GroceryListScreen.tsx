/*
 * Builds the grocery tab around one selected list. The list and its items come from useActiveList;
 * the recipes and the edit mode are worked out from those items, and the screen itself keeps only
 * view state such as the sorting and the wish to type. Header, list and cart button form one
 * layer, with the add-item overlay, the sheets and the sharing beside it.
 */
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SpecialButtons } from '#/analytics/events';
import { buttonPressed } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { type RouteParams, SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { KeyboardAvoidingView } from '#/platform/screen/keyboardViews';
import { covered, outOfReach } from '#/platform/screen/outOfReach';
import { SafeAreaContainerView } from '#/ui/layout';
import { useBottomSheetCleanup } from '#/ui/sheets/useBottomSheetCleanup';

import { useActiveList } from './activeList/useActiveList';
import { AddItemOverlay } from './adding/AddItemOverlay';
import { ShoppingCartButton } from './delivery/ShoppingCartButton';
import { useEditMode } from './editing/useEditMode';
import { GroceryListHeader } from './header/GroceryListHeader';
import { GrocerySort } from './header/GrocerySort';
import { GrocerySectionListView } from './items/GrocerySectionListView';
import { GROUP_BY_ENUM, type GroupBy } from './items/grouping';
import { clearAllGroceries } from './items/itemActions';
import { ListSheets } from './lists/ListSheets';
import { openSheet } from './openSheet';
import { ListRecipes } from './recipes/ListRecipes';
import { useListRecipes } from './recipes/useListRecipes';
import { InvitationSheet } from './share/InvitationSheet';
import { ListShareCard } from './share/ListShareCard';
import { ListSharing } from './share/ListSharing';
import { GroceryListSkeleton } from './skeleton/GroceryListSkeleton';

/** The grocery tab: one of the person's lists at a time, live. */
export function GroceryListScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'GroceryList'>>();
  const userId = useAuth().user?.uid ?? '';
  const isFocused = useIsFocused();
  const { lists, list, items, isLoading, select } = useActiveList(params, isFocused);
  const { recipes, origins } = useListRecipes(items);
  const editing = useEditMode(list?.uid, userId, items);
  // Sorting and the expanded recipes are kept here, above the list view that is keyed by list, so
  // they outlast a change of list.
  const [sortOption, setSortOption] = useState<GroupBy>(GROUP_BY_ENUM.BY_AISLE);
  const [isExpanded, setIsExpanded] = useState(true);
  // Set by ListSharing through `onLeavingChange`; it covers the list with the skeleton just as
  // loading does.
  const [isLeaving, setIsLeaving] = useState(false);
  const [wantsInput, setWantsInput] = useState(false);
  const isWaiting = isLoading || isLeaving;
  // Derived and not stored: losing focus closes the input without this screen touching
  // `wantsInput`.
  const isInputOpen = wantsInput && isFocused;
  // Five items with two checked give 3. At zero the cart button goes.
  const openCount = items.filter(({ checked }) => !checked).length;
  // Either parameter is enough. It keeps ListSharing from prompting on a route that was opened
  // with an invitation.
  const hasInvitation = Boolean(params?.token || params?.shareInviteToken);
  useBottomSheetCleanup();

  // Without a list there is nothing to add to, so the sheet for a new one opens instead. While the
  // lists are loading one may still turn up, and the press does nothing.
  function handleAddIngredientPress() {
    if (list) setWantsInput(true);
    else if (!isLoading) openSheet('ADD_NEW_SHAREABLE_ITEM');
  }
  // As an effect event it sees the list of the latest render. The subscription below is made once,
  // and a plain function would stay with the first render, when the list may not have come yet.
  const handlePlateButtonPress = useEffectEvent(() => {
    buttonPressed(SpecialButtons.TAVO_PLATE_ICON, { screen: SCREENS.MAIN_TABS.GROCERY_LIST });
    handleAddIngredientPress();
  });
  useEffect(
    () => eventBus.subscribeToEventGroceryListPlateButtonPressed(() => handlePlateButtonPress()),
    [],
  );

  // The clearing is not waited for. Edit mode is left without applying, because its pending edits
  // concern the items that are being cleared.
  function clearAll() {
    if (!list) return;
    void clearAllGroceries(list.uid, items);
    editing.leaveWithoutApplying();
  }

  // A wait covers the list view and doesn't replace it, so its state lasts through a wait on the
  // same list; another list's `key` starts it and the sharing afresh. The overlay lies outside the
  // view that goes out of reach while the input is open, or it would be out of reach too.
  // InvitationSheet doesn't depend on `list`, so an invitation can also meet a person who has no
  // list yet.
  return (
    <KeyboardAvoidingView behavior="padding" enabled={isFocused} style={styles.fill}>
      <View style={styles.fill}>
        <View {...outOfReach(isInputOpen)} style={styles.fill}>
          <SafeAreaContainerView>
            <GroceryListHeader
              selectedGroceryList={list}
              sortOption={sortOption}
              isEditMode={editing.isEditMode}
              setIsEditMode={editing.handleSetEditMode}
              isListEmpty={items.length === 0}
              onClearAllPress={clearAll}
            />
            <View aria-busy={isLoading} style={styles.fill}>
              <View {...covered(isWaiting)} style={styles.fill}>
                <GrocerySectionListView
                  key={list?.uid}
                  listId={list?.uid ?? ''}
                  groceryItemList={items}
                  recipes={recipes}
                  sortOption={sortOption}
                  isEditMode={editing.areRowsEditable}
                  edits={editing.edits}
                  header={
                    <ListRecipes
                      list={list}
                      origins={origins}
                      recipes={recipes}
                      isEditMode={editing.isEditMode}
                      isExpanded={isExpanded}
                      onExpandedChange={setIsExpanded}
                    />
                  }
                  shareCardComponent={list && <ListShareCard list={list} userId={userId} />}
                  onAddIngredientPress={handleAddIngredientPress}
                />
              </View>
              {isWaiting && <GroceryListSkeleton />}
            </View>
          </SafeAreaContainerView>
          {openCount > 0 && !editing.isEditMode && (
            <ShoppingCartButton count={openCount} isFaded={isInputOpen} />
          )}
        </View>
        <AddItemOverlay
          isOpen={isInputOpen}
          listId={list?.uid}
          lists={lists}
          userId={userId}
          onOpenChange={setWantsInput}
        />
      </View>
      {isFocused && <GrocerySort sortType={sortOption} setSortType={setSortOption} />}
      <ListSheets lists={lists} list={list} userId={userId} onSelect={select} />
      {list && (
        <ListSharing
          key={list.uid}
          list={list}
          items={items}
          userId={userId}
          mayPrompt={!hasInvitation && !isInputOpen}
          onLeavingChange={setIsLeaving}
        />
      )}
      <InvitationSheet params={params} />
    </KeyboardAvoidingView>
  );
}

/**
 * Each wrapper between the screen and the list needs this, since a view without flex is only as
 * high as its content.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
