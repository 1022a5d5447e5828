/*
 * Builds the nested stack for one opened recipe. The context provider sits outside the navigator,
 * so the recipe screen, the grocery list screen and the placeholder screens all read the same
 * recipe state while someone moves between them. The navigator's defaults hide the header and
 * switch off the back gesture; the grocery list screen turns both on again through its own
 * options.
 */
import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack';

import type { RouteParams } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { ComingScreen } from '#/ui/coming/ComingScreen';
import { CustomBackButton } from '#/ui/headers/CustomBackButton';
import { stackHeaderTitleRenderer } from '#/ui/headers/StackHeaderTitle';
import { mainTheme } from '#/ui/theme';

import { RecipePreviewScreenAddRecipeToGroceryList } from '../shopping/RecipePreviewScreenAddRecipeToGroceryList';
import { RecipeContextProvider } from './RecipeContext';
import { RecipePreviewScreen } from './RecipePreviewScreen';

const Stack = createStackNavigator<RouteParams>();

/**
 * These routes all render ComingScreen. With `as const` the entries stay literal types, so a name
 * that RouteParams doesn't know fails to compile where it is passed to Stack.Screen.
 */
const comingRoutes = [
  'ReduceRecipeCostDetail',
  'ReduceRecipeCostLoading',
  'ReduceRecipeCostSavings',
  'ReduceRecipeCostSaveAnimation',
] as const;

/**
 * A screen's own options win over the navigator's screenOptions, so headerShown and gestureEnabled
 * go from false to true here. The title is added in the component, because it needs the
 * translation hook.
 */
const shopping: StackNavigationOptions = {
  headerShown: true,
  headerMode: 'screen',
  headerStyle: { height: 120 },
  headerTitle: stackHeaderTitleRenderer,
  headerTitleAlign: 'left',
  headerTitleStyle: { fontSize: mainTheme.typography.title3.fontSize },
  headerLeft: () => <CustomBackButton />,
  headerLeftContainerStyle: { paddingStart: 18, paddingEnd: 12 },
  gestureEnabled: true,
  gestureDirection: 'horizontal',
  cardOverlayEnabled: true,
};

/** The screens of one recipe, around what they share of it. */
export function RecipePreviewWithProviderStackNavigator() {
  const { t } = useTranslation();
  return (
    <RecipeContextProvider>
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
        {comingRoutes.map((name) => (
          <Stack.Screen key={name} name={name} component={ComingScreen} />
        ))}
      </Stack.Navigator>
    </RecipeContextProvider>
  );
}
