import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';

import { useDeeplink } from '#/app/links/useDeeplink';
import { MAIN_TAB_NAV_ROUTES, type MainTabName } from '#/app/routes';
import { CreateFolder } from '#/features/folders/create/CreateFolder';
import { TavoEducationSheet } from '#/features/home/education/TavoEducationSheet';
import { Actions } from '#/features/import/actions/Actions';
import { ImportLink } from '#/features/import/link/ImportLink';
import { reopenReview } from '#/features/reviews/write/cameraBreak';
import { useTranslation } from '#/i18n';
import { openUrl } from '#/platform/device/links';
import { afterInteractions } from '#/platform/screen/interactions';
import { Icon, type IconName } from '#/ui/icon/Icon';

import { LazyScreen } from '../LazyScreen';
import { preloadScreen, type ScreenName } from '../screens';
import { CustomBottomTabBar } from './CustomBottomTabBar';
import { ProfileTabIcon } from './ProfileTabIcon';
import { tabsLayout } from './tabsLayout';

const Tab = createBottomTabNavigator();

type IconState = { focused: boolean; color: string };

const filledWhenFocused =
  (focusedName: IconName, name: IconName) =>
  ({ focused, color }: IconState) => (
    <Icon name={focused ? focusedName : name} size={24} color={color} fill={color} />
  );

const icons: Record<MainTabName, BottomTabNavigationOptions['tabBarIcon']> = {
  Home: filledWhenFocused('HomeActive', 'Home'),
  Social: ({ color }) => <Icon name="FriendCircle" size={24} color={color} fill={color} />,
  GroceryList: filledWhenFocused('ShoppingCartActive', 'ShoppingCart'),
  Profile: (state) => <ProfileTabIcon {...state} />,
};

/** These two go on receiving updates while another tab shows. */
const staysAwake: MainTabName[] = ['Social', 'GroceryList'];

/** What people open first from Home. */
const SOON: ScreenName[] = ['RecipePreviewStack', 'Profile', 'GroceryList', 'Social'];

/** The four main tabs, and the sheets that open over any of them. */
export function HomeTabs() {
  const { t } = useTranslation();
  const { unhandledLinkingUrl, setUnhandledLinkingUrl } = useDeeplink();

  useEffect(() => {
    if (!unhandledLinkingUrl) return;
    return afterInteractions(() => {
      openUrl(unhandledLinkingUrl);
      setUnhandledLinkingUrl(null);
    });
  }, [unhandledLinkingUrl, setUnhandledLinkingUrl]);

  // They open at once then, also without a connection.
  useEffect(() => afterInteractions(() => SOON.forEach(preloadScreen)), []);

  useEffect(() => afterInteractions(() => void reopenReview()), []);

  const titles: Record<MainTabName, string> = {
    Home: t('Common.Controls.Home'),
    Social: t('Common.Controls.Social'),
    GroceryList: t('GroceryHeader.title'),
    Profile: t('Settings.ProfileCard.title'),
  };

  return (
    <>
      <Tab.Navigator
        {...tabsLayout}
        initialRouteName="Home"
        tabBar={(bar) => <CustomBottomTabBar {...bar} />}
      >
        {MAIN_TAB_NAV_ROUTES.map((name) => (
          <Tab.Screen
            key={name}
            name={name}
            component={LazyScreen}
            options={{
              title: titles[name],
              tabBarIcon: icons[name],
              ...(staysAwake.includes(name) && { freezeOnBlur: false }),
            }}
          />
        ))}
      </Tab.Navigator>
      <Actions />
      <CreateFolder />
      <ImportLink />
      <TavoEducationSheet />
    </>
  );
}
