import { useEffect, useState } from 'react';

import { loadedScreen, loadScreen, type ScreenName } from './screens';

type Props = {
  route: { name: string; params?: object };
  /** The screen to show, where the route has another name. */
  screen?: ScreenName;
};

/** The screen of a route. Its code loads when it is first opened. */
export function LazyScreen({ screen, ...props }: Props) {
  const name = screen ?? (props.route.name as ScreenName);
  const [Screen, setScreen] = useState(() => loadedScreen(name));
  const [failure, setFailure] = useState<{ error: unknown }>();

  useEffect(() => {
    if (Screen) return;
    loadScreen(name).then(
      (found) => setScreen(() => found),
      (error) => setFailure({ error }),
    );
  }, [name, Screen]);

  if (failure) throw failure.error;
  return Screen ? <Screen {...props} /> : null;
}
