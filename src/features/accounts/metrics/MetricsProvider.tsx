/*
 * Reads the metrics of the signed-in person and hands them to the tree through MetricsContext. A
 * change of uid starts a read, and its answer is stored together with the uid it belongs to.
 * Without a connection the read is put off until there is one.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { onConnected } from '#/core/backend/connection';
import { isConnectionFailure } from '#/core/backend/errors';
import { createLogger } from '#/platform/logger';
import { useAuth } from '../auth/useAuth';

import { MetricsContext } from './useMetrics';
import { getUserMetrics, type UserMetrics } from './userMetrics';

type Answer = { uid: string; metrics: UserMetrics | null };

const logger = createLogger({ component: 'MetricsProvider' });

/** What the signed-in person has saved so far, read when needed. */
export function MetricsProvider({ children }: { children: ReactNode }) {
  const uid = useAuth().user?.uid;
  const currentUid = useRef(uid);
  const [answer, setAnswer] = useState<Answer>();
  const stopWaiting = useRef(() => {});
  // Hides the previous person's answer already in the first render after a switch, before any
  // effect has run.
  const own = answer && answer.uid === uid ? answer : undefined;

  async function read(of: string, options?: { fromServer: boolean }) {
    let metrics: UserMetrics | null = null;
    try {
      metrics = await getUserMetrics(of, options);
    } catch (error) {
      // Any failure but a lost connection goes on with null, which counts as loaded and shows
      // zeros.
      logger.debug('Failed to fetch user metrics', { error: String(error) });
      if (isConnectionFailure(error)) {
        // What is known stays. What isn't must not look like nothing saved.
        if (currentUid.current === of) readOnceConnected(of);
        return null;
      }
    }
    // The person may have changed during the read.
    if (currentUid.current !== of) return null;
    setAnswer({ uid: of, metrics });
    return metrics;
  }

  function readOnceConnected(of: string) {
    stopWaiting.current();
    // There is at most one wait at a time, and it ends itself before reading, so that each wait
    // leads to one read.
    stopWaiting.current = onConnected(() => {
      stopWaiting.current();
      void read(of);
    });
  }

  const readAtSignIn = useEffectEvent(read);
  useEffect(() => {
    // Must come before the read, which compares against it.
    currentUid.current = uid;
    if (uid) readAtSignIn(uid);
    return () => stopWaiting.current();
  }, [uid]);

  return (
    <MetricsContext
      value={{
        isMetricsLoaded: own !== undefined,
        userLifetimeSavingsUsd: own?.metrics?.user_lifetime_savings_usd ?? 0,
        recipeCostUseCount: own?.metrics?.recipe_cost_use_count ?? 0,
        refreshMetrics: async () => (uid ? read(uid, { fromServer: true }) : null),
      }}
    >
      {children}
    </MetricsContext>
  );
}
