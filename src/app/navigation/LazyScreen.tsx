import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { ScreenUnreachable } from './ScreenUnreachable';
import { loadedScreen, loadScreen, type ScreenName } from './screens';

type Props = {
  /** The screen to show, where the route has another name. */
  screen?: ScreenName;
};

/** In a browser the code of a screen comes over the connection, and that can be lost. */
const isUnreachable = (error: unknown) =>
  error instanceof Error && error.name === 'AsyncRequireError';

/** The screen of a route. Its code loads when it is first opened. */
export function LazyScreen({ screen }: Props) {
  const route = useRoute();
  const name = screen ?? (route.name as ScreenName);
  const [Screen, setScreen] = useState(() => loadedScreen(name));
  const [failure, setFailure] = useState<{ error: unknown }>();

  useEffect(() => {
    if (Screen || failure) return;
    loadScreen(name).then(
      (found) => setScreen(() => found),
      (error) => setFailure({ error }),
    );
  }, [name, Screen, failure]);

  if (failure) {
    if (!isUnreachable(failure.error)) throw failure.error;
    return <ScreenUnreachable onRetry={() => setFailure(undefined)} />;
  }
  return Screen ? <Screen /> : null;
}
