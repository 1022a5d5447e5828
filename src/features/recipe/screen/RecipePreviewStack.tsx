import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';

import type { RouteParams } from '#/app/routes';

import { RecipeContextProvider } from './RecipeContext';
import { RecipePreviewScreen } from './RecipePreviewScreen';

const Stack = createStackNavigator<RouteParams>();

/** The screens of one recipe, around what they share of it. */
export const RecipePreviewWithProviderStackNavigator = () => (
  <RecipeContextProvider>
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        gestureEnabled: false,
        cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
      }}
    >
      <Stack.Screen
        name="RecipePreviewNested"
        component={RecipePreviewScreen}
        options={{ presentation: 'card', cardStyle: { backgroundColor: 'transparent' } }}
      />
    </Stack.Navigator>
  </RecipeContextProvider>
);
