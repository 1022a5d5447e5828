import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

import { mainTheme } from '#/ui/theme';

const screenOptions: BottomTabNavigationOptions = {
  headerShown: false,
  animation: 'fade',
  tabBarActiveTintColor: mainTheme.colors.primary_1,
  tabBarInactiveTintColor: mainTheme.colors.neutral_7,
};

/** From any other tab the back button leads to the first one. */
export const tabsLayout = {
  backBehavior: 'initialRoute',
  detachInactiveScreens: false,
  screenOptions,
} as const;
