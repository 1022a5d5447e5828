import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
} from '@react-navigation/native';

import { isBrowserAhead } from '#/platform/screen/browserBack';
import { afterSystemWindow } from '#/platform/screen/systemWindow';

import {
  MAIN_TAB_NAV_ROUTES,
  MAIN_TAB_PROFILE_INDEX,
  type RouteName,
  type RouteParams,
  SCREENS,
} from './routes';

// No screen calls resetRoutesToProfileTab yet.

type Action = Parameters<typeof navigationRef.dispatch>[0];
type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

const RETRY_MS = 100;

/** For code that is no screen. It is ready once the splash has gone. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void {
  if (!navigationRef.isReady()) return;
  // The tabs lie beneath every screen: the way to them leads back, not to a second set.
  const pop = name === SCREENS.ROOT.MAIN_TABS;
  const action = CommonActions.navigate(name, params, { pop });
  dispatchSoon(pop ? leadingAway(action) : action);
}

/**
 * For what closes the screens above the tabs without anybody having gone back: links, shares and the
 * ends of some flows. They name the stack that they belong to, and whoever cooks is asked first.
 */
const leadingAway = (action: NavigationAction): NavigationAction => ({
  ...action,
  // Before the first screen there is nothing that it could close.
  target: navigationRef.isReady() ? navigationRef.getRootState()?.key : undefined,
});

export const leadsAway = ({ type, target }: NavigationAction) =>
  ['NAVIGATE', 'RESET'].includes(type) && target !== undefined && !isBrowserAhead();

/** As when an administrator becomes somebody else: there is nothing left that one could stay for. */
export const endsEverything = ({ type, target, payload }: NavigationAction) =>
  type === 'RESET' && target === undefined && Object(payload).routes?.length === 1;

/** Leaves nothing open but the first tab. */
export function resetRoutesToHome({ asksFirst = false } = {}): void {
  const home = CommonActions.reset({ index: 0, routes: [{ name: SCREENS.ROOT.MAIN_TABS }] });
  dispatchSoon(asksFirst ? leadingAway(home) : home);
}

export function resetRoutesToProfileTab(): void {
  const tabs = {
    index: MAIN_TAB_PROFILE_INDEX,
    routes: MAIN_TAB_NAV_ROUTES.map((name) => ({ name })),
  };
  dispatchSoon(
    CommonActions.reset({ index: 0, routes: [{ name: SCREENS.ROOT.MAIN_TABS, state: tabs }] }),
  );
}

/** The innermost route that shows; empty while there is none. */
export function getCurrentRouteName(): string {
  return (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || '';
}

function dispatchSoon(action: Action) {
  const dispatch = () => navigationRef.isReady() && navigationRef.dispatch(action);
  afterSystemWindow(() => {
    if (navigationRef.isReady()) dispatch();
    else setTimeout(dispatch, RETRY_MS);
  });
}
