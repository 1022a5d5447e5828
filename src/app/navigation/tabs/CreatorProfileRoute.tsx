import type { RouteProp } from '@react-navigation/native';

import type { CreatorProfileParams } from '#/app/routes';

import { LazyScreen } from '../LazyScreen';
import { CreatorBottomTabNavigator } from './CreatorBottomTabNavigator';

type Props = { route: RouteProp<{ CreatorProfile: CreatorProfileParams }> };

/** A creator's page, or the tabs in which creators look after their own. */
export function CreatorProfileRoute(props: Props) {
  return props.route.params.fromSettings ? (
    <CreatorBottomTabNavigator {...props} />
  ) : (
    <LazyScreen {...props} screen="CreatorPage" />
  );
}
