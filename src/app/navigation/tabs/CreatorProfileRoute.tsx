import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from '#/app/routes';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';

import { LazyScreen } from '../LazyScreen';
import { CreatorBottomTabNavigator } from './CreatorBottomTabNavigator';

/** A creator's page, or the tabs in which creators look after their own. */
export function CreatorProfileRoute() {
  const { creatorId, fromSettings } =
    useRoute<RouteProp<RouteParams, 'CreatorProfile'>>().params ?? {};
  const profile = useAppSelector(selectCurrentUserProfile);
  // Anybody can write a link; the tabs are there for the page's own creator only.
  if (fromSettings && creatorId && profile?.creator_id === creatorId) {
    return <CreatorBottomTabNavigator />;
  }
  return <LazyScreen screen="CreatorPage" />;
}
