import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { eventBus } from '#/app/events';
import { type RouteParams, SCREENS, TAB_BAR_BOTTOM_OFFSET } from '#/app/routes';
import { useSending } from '#/core/async/useSending';
import { syncCreatorRecipes } from '#/core/creators/sync';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { getSafeAreaBottom } from '#/ui/layout';
import { mainTheme } from '#/ui/theme';

import { ActionTitleButton } from './ActionTitleButton';
import { CreatorKitchenItem } from './CreatorKitchenItem';
import { ManageKitchenFilterType, ManageKitchenViewType, shownItems } from './kitchenViews';
import { ManageCreatorKitchenHeader } from './ManageCreatorKitchenHeader';
import { SwitchManageKitchenView } from './SwitchManageKitchenView';
import { useManagedItems } from './useManagedItems';

const { RECIPES } = ManageKitchenViewType;

/** The recipes of the person's creator page, or their folders, and the way to new ones. */
export function ManageCreatorKitchen() {
  const { params } = useRoute<RouteProp<RouteParams, 'ManageCreatorKitchen'>>();
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [optionsType, setOptionsType] = useState<'view' | 'filter'>('view');
  const [view, setView] = useState<ManageKitchenViewType>(params?.initialView ?? RECIPES);
  const [filter, setFilter] = useState<ManageKitchenFilterType>(ManageKitchenFilterType.ALL);
  const [search, setSearch] = useState('');
  const isRecipes = view === RECIPES;
  const items = useManagedItems(filter === ManageKitchenFilterType.PRIVATE);
  const syncing = useSending();

  const filterTitles = {
    All: t(`CreatorKitchen.Header.Filter.All.${view}`),
    Private: t('CreatorKitchen.Header.Filter.Private'),
    Free: t('CreatorKitchen.Header.Filter.PublicFree'),
  };

  const choose = (options: typeof optionsType) => () => {
    setOptionsType(options);
    dispatch(setActiveSheet({ sheet: 'GENERALSORT' }));
  };

  const openFolder = (folderId: string) => navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId });

  const create = () =>
    isRecipes
      ? navigation.navigate(SCREENS.RECIPE.CREATE_RECIPE)
      : dispatch(
          setActiveSheet({ sheet: 'CREATE_FOLDER', props: { onFolderCreated: openFolder } }),
        );

  const sync = () =>
    syncing.send(async () => {
      const { data, error } = await syncCreatorRecipes(items.creatorId ?? '');
      eventBus.publish('SHOW_ALERT', {
        message: data?.message ?? error,
        iconName: 'ArrowTriangleCirclePath',
      });
    });

  const buttons = (
    <View style={styles.buttons}>
      <ActionTitleButton
        title={t(`CreatorKitchen.CreateNew.${isRecipes ? 'Recipe' : 'Folder'}`)}
        onPress={create}
      />
      {isRecipes && (
        <ActionTitleButton
          title={t('CreatorKitchen.SyncRecipes')}
          iconName="ArrowTriangleCirclePath"
          isLoading={syncing.isSending}
          onPress={sync}
        />
      )}
    </View>
  );

  const list = {
    ListHeaderComponent: buttons,
    showsVerticalScrollIndicator: false,
    keyboardShouldPersistTaps: 'handled',
    contentContainerStyle: {
      ...styles.list,
      paddingBottom: TAB_BAR_BOTTOM_OFFSET + getSafeAreaBottom(bottom),
    },
  } as const;

  return (
    <View style={styles.screen}>
      <ManageCreatorKitchenHeader
        title={t(`CreatorKitchen.Header.Title.${view}`)}
        searchFieldHint={t(`CreatorKitchen.SearchFieldHint.${view}`)}
        filterTitle={filterTitles[filter]}
        onTitlePress={choose('view')}
        onFilterPress={choose('filter')}
        onSearch={setSearch}
      />
      {isRecipes ? (
        <FlatList
          {...list}
          key="recipes"
          data={shownItems(items.recipes, filter, search)}
          keyExtractor={({ uid }) => uid}
          renderItem={({ item }) => (
            <CreatorKitchenItem
              name={item.name}
              picture={item.media?.[0]}
              visibility={item.visibility}
              defaultIcon="DocTextImageGray"
              borderRadius={8}
              onPress={() =>
                navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
                  screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
                  params: { recipeId: item.uid, recipe: item },
                })
              }
            />
          )}
        />
      ) : (
        <FlatList
          {...list}
          key="folders"
          data={shownItems(items.folders, filter, search)}
          keyExtractor={({ uid }) => uid}
          renderItem={({ item }) => (
            <CreatorKitchenItem
              name={item.name}
              picture={item.display_media?.[0]}
              visibility={item.visibility}
              defaultIcon="Folder"
              onPress={() => openFolder(item.uid)}
            />
          )}
        />
      )}
      <SwitchManageKitchenView
        optionsType={optionsType}
        view={view}
        filter={filter}
        setView={setView}
        setFilter={setFilter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
  list: { gap: 12, paddingHorizontal: 18 },
  buttons: { gap: 12, paddingTop: 20 },
});
