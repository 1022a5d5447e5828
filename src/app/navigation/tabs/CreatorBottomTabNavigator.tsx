import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from '#/app/routes';
import { Actions } from '#/features/import/actions/Actions';

import { LazyScreen } from '../LazyScreen';
import type { ScreenName } from '../screens';
import { CustomBottomTabBar } from './CustomBottomTabBar';
import { tabsLayout } from './tabsLayout';

const Tab = createBottomTabNavigator();

const tabs: Record<string, ScreenName> = {
  Profile: 'OwnCreatorPage',
  Manage: 'ManageCreatorKitchen',
  Earnings: 'YourEarnings',
  Settings: 'CreatorProfileSettings',
};

/** The tabs in which creators look after their own page. Each knows whose page it is. */
export function CreatorBottomTabNavigator() {
  const { params } = useRoute<RouteProp<RouteParams, 'CreatorProfile'>>();
  return (
    <>
      <Tab.Navigator
        {...tabsLayout}
        initialRouteName="Profile"
        tabBar={(bar) => <CustomBottomTabBar {...bar} />}
      >
        {Object.entries(tabs).map(([name, screen]) => (
          <Tab.Screen key={name} name={name} initialParams={params}>
            {() => <LazyScreen screen={screen} />}
          </Tab.Screen>
        ))}
      </Tab.Navigator>
      {/* The main tabs hold the sheets that it leads to. */}
      <Actions />
    </>
  );
}
