import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ModalLayer } from './ModalLayer';
import { useIsOnTop } from './useIsOnTop';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<{ Plates: undefined; Linked: undefined }>();

function Plates() {
  return (
    <ModalLayer isVisible={useIsOnTop()}>
      <Text>A plate</Text>
    </ModalLayer>
  );
}

test('a window makes way for a screen that opens over its own, and comes back with it', () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Plates" component={Plates} />
        <Stack.Screen name="Linked">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  screen.getByText('A plate');
  act(() => navigation.navigate('Linked'));
  expect(screen.queryByText('A plate')).toBeNull();
  act(() => navigation.goBack());
  screen.getByText('A plate');
});
