import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';

import { EmptyKitchenHint } from './EmptyKitchenHint';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<{ Recipe: undefined }>();

test('the arrow leaps on its own screen only', () => {
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => <EmptyKitchenHint roomFrom={0} />}</Stack.Screen>
        <Stack.Screen name="Recipe">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const frames = jest.spyOn(globalThis, 'requestAnimationFrame');
  const isMoving = () => {
    act(() => jest.advanceTimersByTime(3000));
    frames.mockClear();
    act(() => jest.advanceTimersByTime(1000));
    return frames.mock.calls.length > 0;
  };
  expect(isMoving()).toBe(true);
  act(() => navigation.navigate('Recipe'));
  expect(isMoving()).toBe(false);
  act(() => navigation.goBack());
  expect(isMoving()).toBe(true);
});
