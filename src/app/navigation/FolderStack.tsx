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
import { preloadScreen } from './screens';
import { titled } from './titled';

const Stack = createStackNavigator<RouteParams>();

const overFolder: StackNavigationOptions = { presentation: 'modal', detachPreviousScreen: false };

const LATER = ['AddRecipeToFolder', 'EditFolder', 'FolderCollaborators', 'SearchInFolder'] as const;

/** The screens of one folder. */
export function FolderWithProviderStackNavigator() {
  // They slide in with their content, and open in a browser that has lost its connection since.
  useEffect(() => afterInteractions(() => LATER.forEach(preloadScreen)), []);

  return (
    <FolderProvider>
      <Stack.Navigator screenOptions={cards}>
        <Stack.Screen name="FolderView" component={LazyScreen} />
        <Stack.Screen
          name="FolderCollaborators"
          component={LazyScreen}
          options={{
            ...overFolder,
            headerShown: true,
            ...titled('GroceryListScreen.manageListAccess.title'),
            headerTitleAlign: 'center',
            headerLeft: () => (
              <View style={styles.headerLeft}>
                <RoundBackButton />
                <StyledPadding width={36} />
              </View>
            ),
          }}
        />
        <Stack.Screen
          name="EditFolder"
          component={LazyScreen}
          options={{ ...overFolder, cardStyle: [cards.cardStyle, styles.rounded] }}
        />
        <Stack.Screen name="AddRecipeToFolder" component={LazyScreen} options={overFolder} />
        <Stack.Screen
          name="SearchInFolder"
          component={LazyScreen}
          options={{ cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS }}
        />
      </Stack.Navigator>
    </FolderProvider>
  );
}

const styles = StyleSheet.create({
  headerLeft: { flexDirection: 'row', marginStart: 16 },
  rounded: { borderTopStartRadius: 24, borderTopEndRadius: 24 },
});
