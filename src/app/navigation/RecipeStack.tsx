import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { useEffect } from 'react';

import type { RouteParams } from '#/app/routes';
import { RecipeCostFlowProvider } from '#/features/cost';
import { RecipeContextProvider } from '#/features/recipe/screen/RecipeContext';
import { RecipePreviewScreen } from '#/features/recipe/screen/RecipePreviewScreen';
import { RecipePreviewScreenAddRecipeToGroceryList } from '#/features/recipe/shopping/RecipePreviewScreenAddRecipeToGroceryList';
import { useTranslation } from '#/i18n';
import { afterInteractions } from '#/platform/screen/interactions';
import { CustomBackButton } from '#/ui/headers/CustomBackButton';
import { stackHeaderTitleRenderer } from '#/ui/headers/StackHeaderTitle';
import { mainTheme } from '#/ui/theme';

import { LazyScreen } from './LazyScreen';
import type { ScreenGroup } from './screenGroups';
import { preloadScreen } from './screens';

const Stack = createStackNavigator<RouteParams>();

const swipeBack: StackNavigationOptions = {
  gestureEnabled: true,
  gestureDirection: 'horizontal',
  cardOverlayEnabled: true,
};

/** Beside the recipe itself and its way to a grocery list. */
export const recipeScreens = {
  ReduceRecipeCostDetail: swipeBack,
  ReduceRecipeCostLoading: {},
  ReduceRecipeCostSavings: swipeBack,
  ReduceRecipeCostSaveAnimation: { detachPreviousScreen: true },
} satisfies ScreenGroup['screens'];
const later = Object.keys(recipeScreens) as (keyof typeof recipeScreens)[];

const shopping: StackNavigationOptions = {
  headerShown: true,
  headerMode: 'screen',
  headerStyle: { height: 120 },
  headerTitle: stackHeaderTitleRenderer,
  headerTitleAlign: 'left',
  headerTitleStyle: { fontSize: mainTheme.typography.title3.fontSize },
  headerLeft: () => <CustomBackButton />,
  headerLeftContainerStyle: { paddingStart: 18, paddingEnd: 12 },
  ...swipeBack,
};

/** The screens of one recipe, around what they share of it. */
export function RecipePreviewWithProviderStackNavigator() {
  const { t } = useTranslation();
  // They slide in with their content, and open in a browser that has lost its connection since.
  useEffect(() => afterInteractions(() => later.forEach(preloadScreen)), []);

  return (
    <RecipeContextProvider>
      <RecipeCostFlowProvider>
        <Stack.Navigator
          screenOptions={{
            headerShown: false,
            gestureEnabled: false,
            cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
            // In a browser a card would otherwise be as tall as the recipe, and not scroll.
            cardStyle: { flex: 1, backgroundColor: 'transparent' },
          }}
        >
          <Stack.Screen
            name="RecipePreviewNested"
            component={RecipePreviewScreen}
            options={{ presentation: 'card' }}
          />
          <Stack.Screen
            name="RecipePreviewScreenAddRecipeToGroceryList"
            component={RecipePreviewScreenAddRecipeToGroceryList}
            options={{
              ...shopping,
              title: t('RecipePreviewScreenAddRecipeToGroceryList.HeaderTitle'),
            }}
          />
          {later.map((name) => (
            <Stack.Screen
              key={name}
              name={name}
              component={LazyScreen}
              options={recipeScreens[name]}
            />
          ))}
        </Stack.Navigator>
      </RecipeCostFlowProvider>
    </RecipeContextProvider>
  );
}
