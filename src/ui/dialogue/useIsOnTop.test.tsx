import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { type FunctionComponent, useState } from 'react';
import { DeviceEventEmitter, Platform, Text } from 'react-native';

import { ModalLayer } from './ModalLayer';
import { useIsOnTop } from './useIsOnTop';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef();
const open = (name: string) => act(() => navigation.dispatch(StackActions.push(name)));

const show = (Plates: FunctionComponent) => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Linked">{() => null}</Stack.Screen>
        <Stack.Screen name="Plates" component={Plates} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  open('Plates');
};

test('a window makes way for a screen that opens over its own, and comes back with it', () => {
  show(() => (
    <ModalLayer isVisible={useIsOnTop()}>
      <Text>A plate</Text>
    </ModalLayer>
  ));
  screen.getByText('A plate');
  open('Linked');
  expect(screen.queryByText('A plate')).toBeNull();
  act(() => navigation.goBack());
  screen.getByText('A plate');
});

test('on Android the back button is for a screen that covers a question, which is kept as it was', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  let ask = () => {};
  show(() => {
    const [isAsking, setIsAsking] = useState(false);
    ask = () => setIsAsking(true);
    return (
      <ModalLayer isVisible={isAsking}>
        <Text>Delete?</Text>
      </ModalLayer>
    );
  });
  act(ask);
  const question = screen.getByText('Delete?');
  open('Linked');
  pressBack();
  expect(navigation.getCurrentRoute()?.name).toBe('Plates');
  expect(screen.getByText('Delete?')).toBe(question);
  // Now it is the question's again.
  pressBack();
  expect(navigation.getCurrentRoute()?.name).toBe('Plates');
});
