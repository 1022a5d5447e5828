import { type ReactNode, useState } from 'react';

import { selectRemoteConfigReady, selectRemoteConfigValues } from '#/core/store/remoteConfigSlice';
import { useAppSelector } from '#/core/store/store';
import { appVersion, buildNumber } from '#/platform/device/appInfo';
import { isIos } from '#/ui/layout';

import { ForceUpdateModal } from './ForceUpdateModal';
import { isTooOld } from './forceUpdate';

const system = isIos ? 'ios' : 'android';

/** Asks for an update when this build is older than the back end allows. The app runs on below. */
export function ForceUpdateGate({ children }: { children: ReactNode }) {
  const isReady = useAppSelector(selectRemoteConfigReady);
  const values = useAppSelector(selectRemoteConfigValues);
  const [isBlocked, setIsBlocked] = useState(false);

  const version = values[`min_required_version_${system}`];
  const build = values[`min_required_build_${system}`];
  const isOld =
    isReady && isTooOld({ version: appVersion, build: buildNumber }, { version, build });
  // Once asked for, the update stays asked for.
  if (isOld && !isBlocked) setIsBlocked(true);

  return (
    <>
      <ForceUpdateModal visible={isBlocked} minVersion={version || '0.0.0'} />
      {children}
    </>
  );
}
