import { NavigationContainer, StackActions, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { navigate, navigationRef, resetRoutesToHome } from '#/app/navigationRef';
import type { RouteParams } from '#/app/routes';

import { LeaveCooking, useCookingGuard } from './LeaveCooking';

const Root = createStackNavigator<RouteParams>();
let isTimerRunning = false;
let deleted = () => {};

function Recipe() {
  const navigation = useNavigation();
  const guard = useCookingGuard({ isTimerRunning: () => isTimerRunning, hasTicks: () => true });
  deleted = () => guard.pass(navigation.goBack);
  return <LeaveCooking guard={guard} />;
}

const route = () => navigationRef.getRootState()?.routes.at(-1);

test.each<[way: string, leave: () => void, ticksAsk: boolean, timerAsks: boolean]>([
  ['the button in the header', () => navigationRef.goBack(), false, true],
  ['the system’s back button', () => DeviceEventEmitter.emit('hardwareBackPress'), false, true],
  [
    'a swipe',
    () => navigationRef.dispatch({ ...StackActions.pop(), source: route()?.key }),
    false,
    true,
  ],
  ['a link to a tab', () => navigate('MainTabs'), true, true],
  ['saving the recipe', () => resetRoutesToHome({ asksFirst: true }), true, true],
  ['deleting it', () => deleted(), false, false],
  ['becoming somebody else', () => resetRoutesToHome(), false, false],
])('%s', (_, leave, ticksAsk, timerAsks) => {
  const isAsked = (isRunning: boolean) => {
    isTimerRunning = isRunning;
    const { unmount } = render(
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator screenOptions={{ headerShown: false }}>
          <Root.Screen name="MainTabs">{() => null}</Root.Screen>
          <Root.Screen name="RecipePreviewStack" component={Recipe} />
        </Root.Navigator>
      </NavigationContainer>,
    );
    act(() => navigate('RecipePreviewStack', { screen: 'RecipePreviewNested' }));
    act(leave);
    const isThere = route()?.name === 'RecipePreviewStack';
    const hasQuestion = screen.queryByText('Leave this recipe?') !== null;
    unmount();
    expect(hasQuestion).toBe(isThere);
    return isThere;
  };
  expect([isAsked(false), isAsked(true)]).toEqual([ticksAsk, timerAsks]);
});
