import type { RouteProp } from '@react-navigation/native';

import type { CreatorProfileParams } from '#/app/routes';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';

import { LazyScreen } from '../LazyScreen';
import { CreatorBottomTabNavigator } from './CreatorBottomTabNavigator';

type Props = { route: RouteProp<{ CreatorProfile: CreatorProfileParams }> };

/** A creator's page, or the tabs in which creators look after their own. */
export function CreatorProfileRoute({ route }: Props) {
  const { creatorId, fromSettings } = route.params ?? {};
  const profile = useAppSelector(selectCurrentUserProfile);
  // Anybody can write a link; the tabs are there for the page's own creator only.
  if (fromSettings && creatorId && profile?.creator_id === creatorId) {
    return <CreatorBottomTabNavigator route={route} />;
  }
  return <LazyScreen route={{ ...route, params: { creatorId } }} screen="CreatorPage" />;
}
