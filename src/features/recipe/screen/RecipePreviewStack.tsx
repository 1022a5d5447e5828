import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';

import type { RouteParams } from '#/app/routes';
import { ComingScreen } from '#/ui/coming/ComingScreen';

import { RecipeContextProvider } from './RecipeContext';
import { RecipePreviewScreen } from './RecipePreviewScreen';

const Stack = createStackNavigator<RouteParams>();

const comingRoutes = [
  'RecipePreviewScreenAddRecipeToGroceryList',
  'ReduceRecipeCostDetail',
  'ReduceRecipeCostLoading',
  'ReduceRecipeCostSavings',
  'ReduceRecipeCostSaveAnimation',
] as const;

/** The screens of one recipe, around what they share of it. */
export const RecipePreviewWithProviderStackNavigator = () => (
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
      {comingRoutes.map((name) => (
        <Stack.Screen key={name} name={name} component={ComingScreen} />
      ))}
    </Stack.Navigator>
  </RecipeContextProvider>
);
