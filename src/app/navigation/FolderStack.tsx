/*
 * Builds the stack of screens that belong to one folder from a single table of names and options.
 * Each name gets the same `LazyScreen` component, and the table also gives the list of screens to
 * preload once the opening animation is over. One `FolderProvider` surrounds the navigator, so all
 * of them share it.
 */
import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RouteParams } from '#/app/routes';
import { FolderProvider } from '#/features/folders/stack/FolderProvider';
import { afterInteractions } from '#/platform/screen/interactions';
import { StyledPadding } from '#/ui/layout';

import { cards } from './cards';
import { LazyScreen } from './LazyScreen';
import { RoundBackButton } from './RoundBackButton';
import type { ScreenGroup } from './screenGroups';
import { preloadScreen } from './screens';
import { titled } from './titled';

const Stack = createStackNavigator<RouteParams>();

/**
 * Keeps the screen beneath attached, so that it can still be seen where the card above leaves it
 * uncovered.
 */
const overFolder: StackNavigationOptions = { presentation: 'modal', detachPreviousScreen: false };

/**
 * `satisfies` checks the options but keeps the exact keys, from which the type of `names` is made.
 */
export const folderScreens = {
  FolderView: {},
  FolderCollaborators: {
    ...overFolder,
    headerShown: true,
    ...titled('GroceryListScreen.manageListAccess.title'),
    headerTitleAlign: 'center',
    // Replaces the stack's own back button on this header.
    headerLeft: () => (
      <View style={styles.headerLeft}>
        <RoundBackButton />
        <StyledPadding width={36} />
      </View>
    ),
  },
  EditFolder: {
    ...overFolder,
    cardStyle: [cards.cardStyle, { borderTopStartRadius: 24, borderTopEndRadius: 24 }],
  },
  AddRecipeToFolder: overFolder,
  SearchInFolder: { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS },
} satisfies ScreenGroup['screens'];
/**
 * Keeps the order of the table. No initial route is named, so the first entry, `FolderView`, is
 * where the stack starts unless a state or link says otherwise.
 */
const names = Object.keys(folderScreens) as (keyof typeof folderScreens)[];

/** The screens of one folder. */
export function FolderWithProviderStackNavigator() {
  // They slide in with their content, and open in a browser that has lost its connection since.
  useEffect(() => afterInteractions(() => names.forEach(preloadScreen)), []);

  return (
    <FolderProvider>
      <Stack.Navigator screenOptions={cards}>
        {names.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={LazyScreen}
            options={folderScreens[name]}
          />
        ))}
      </Stack.Navigator>
    </FolderProvider>
  );
}

const styles = StyleSheet.create({
  headerLeft: { flexDirection: 'row', marginStart: 16 },
});
