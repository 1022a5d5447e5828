/*
 * Tests, in a working stack navigator, that a screen using useLeaveWhatsNew withstands a reset
 * while it is on top and gives way once another screen lies above it.
 */
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';

import { useLeaveWhatsNew } from './useLeaveWhatsNew';

// No user and no storing functions are needed, as the returned function isn't called here.
jest.mock('#/features/accounts', () => ({ useAuth: () => ({}) }));

const Stack = createStackNavigator();
const Nothing = () => null;

function WhatsNew() {
  useLeaveWhatsNew();
  return null;
}

test('nothing clears the screen away, until a link has opened another above it', () => {
  const navigation = createNavigationContainerRef();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Nothing} />
        <Stack.Screen name="WhatsNew" component={WhatsNew} />
        <Stack.Screen name="Recipe" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const open = (name: string) => act(() => navigation.dispatch(CommonActions.navigate(name)));
  // Tries to reset the stack to Home alone and returns the names of the routes that are left.
  const clear = () => {
    act(() => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Home' }] })));
    return navigation.getRootState()?.routes.map(({ name }) => name);
  };
  open('WhatsNew');
  expect(clear()).toEqual(['Home', 'WhatsNew']);
  open('Recipe');
  // The same reset goes through now, because Recipe and not WhatsNew is on top.
  expect(clear()).toEqual(['Home']);
});
