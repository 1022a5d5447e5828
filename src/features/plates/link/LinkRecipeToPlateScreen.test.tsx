/*
 * Opens the picker screen on a real stack navigator and leaves it in four ways, to check that the
 * event bus hears of exactly one ending. The picker itself is replaced by two texts, one that
 * picks a recipe and one that closes.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { eventBus } from '#/app/events';
import type { RecipePicker } from '#/features/kitchen';

import { LinkRecipeToPlateScreen } from './LinkRecipeToPlateScreen';

type Picker = Parameters<typeof RecipePicker>[0];

jest.mock('#/features/kitchen', () => {
  // Fetched in here because a mock factory may not use the file's own imports.
  const { Text } = jest.requireActual('react-native');
  return {
    RecipePicker: ({ onPick, onClose, isSelectionLocked }: Picker) => (
      <>
        <Text onPress={() => isSelectionLocked || onPick({ uid: 'soup', name: 'Soup' })}>Soup</Text>
        <Text onPress={onClose}>Close</Text>
      </>
    ),
  };
});

const Stack = createStackNavigator();
/**
 * The subscriptions last for the whole file, so each case empties this list instead of subscribing
 * again.
 */
const heard: object[] = [];
eventBus.subscribeToEventPlateDraftRecipeLinked((event) => heard.push(event));
eventBus.subscribeToEventPlateDraftRecipeLinkDismissed(() => heard.push({ dismissed: true }));

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

// A pick also goes back, and so passes the same removal listener as the other ways; it must not be
// heard as dismissed on top.
test.each<[string, (goBack: () => void) => unknown, object]>([
  ['a pick', () => press('Soup'), { recipeId: 'soup', recipeName: 'Soup' }],
  ['its button', () => press('Close'), { dismissed: true }],
  ['the way back', (goBack) => act(async () => goBack()), { dismissed: true }],
  ['the end of everything', () => screen.unmount(), { dismissed: true }],
])('left by %s, the picker tells it once', async (_, leave, event) => {
  heard.length = 0;
  // The way back is called from outside the screen, as a system gesture or another part of the app
  // might.
  const navigation = createNavigationContainerRef();
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ routes: [{ name: 'Plates' }, { name: 'LinkRecipeToPlate' }] }}
    >
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Plates">{() => null}</Stack.Screen>
        <Stack.Screen name="LinkRecipeToPlate" component={LinkRecipeToPlateScreen as never} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await leave(navigation.goBack);
  // Unmounting runs the screen's cleanup, which would add a second event if the first ending had
  // not been remembered.
  screen.unmount();
  expect(heard).toEqual([event]);
});
