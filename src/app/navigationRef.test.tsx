import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';

import {
  getCurrentRouteName,
  navigate,
  navigationRef,
  resetRoutesToHome,
  resetRoutesToProfileTab,
} from './navigationRef';
import { MAIN_TAB_NAV_ROUTES, type RouteParams } from './routes';

const Root = createStackNavigator<RouteParams>();
const Recipe = createStackNavigator<RouteParams>();
const Tabs = createBottomTabNavigator<RouteParams>();

const Nothing = () => null;
const MainTabs = () => (
  <Tabs.Navigator>
    {MAIN_TAB_NAV_ROUTES.map((name) => (
      <Tabs.Screen key={name} name={name} component={Nothing} />
    ))}
  </Tabs.Navigator>
);
const RecipeStack = () => (
  <Recipe.Navigator>
    <Recipe.Screen name="RecipePreviewNested" component={Nothing} />
  </Recipe.Navigator>
);
const screens = (
  <NavigationContainer ref={navigationRef}>
    <Root.Navigator>
      <Root.Screen name="MainTabs" component={MainTabs} />
      <Root.Screen name="RecipePreviewStack" component={RecipeStack} />
    </Root.Navigator>
  </NavigationContainer>
);

beforeEach(() => jest.useFakeTimers());

test('before the screens show, a step is lost and a reset waits a moment', () => {
  navigate('Settings');
  resetRoutesToProfileTab();
  expect(getCurrentRouteName()).toBe('');
  render(screens);
  expect(getCurrentRouteName()).toBe('Home');
  act(() => jest.advanceTimersByTime(100));
  expect(getCurrentRouteName()).toBe('Profile');
});

test('the way to the tabs leads back to those that are open', () => {
  render(screens);
  act(() => navigate('RecipePreviewStack', { screen: 'RecipePreviewNested' }));
  act(() => navigate('MainTabs'));
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['MainTabs']);
});

test('a reset closes whatever is open, from any depth', () => {
  render(screens);
  act(() => navigate('RecipePreviewStack', { screen: 'RecipePreviewNested' }));
  expect(getCurrentRouteName()).toBe('RecipePreviewNested');
  act(() => resetRoutesToHome());
  expect(getCurrentRouteName()).toBe('Home');
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});
