import { useEffect } from 'react';

import { initializeRemoteConfigThunk } from '#/core/store/remoteConfigSlice';
import { useAppDispatch } from '#/core/store/store';

/** Once per process, also when the tree mounts again after a failure. */
let hasStarted = false;

export function RemoteConfigInitializer() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (hasStarted) return;
    hasStarted = true;
    dispatch(initializeRemoteConfigThunk());
  }, [dispatch]);
  return null;
}
