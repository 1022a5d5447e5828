import { useState } from 'react';

import { createLogger } from '#/platform/logger';

import { withPatience } from '../backend/withPatience';
import { showGeneralErrorModal } from '../errorModal';
import { toError } from './toError';
import { toThisPerson } from './toThisPerson';
import { useOneAtATime } from './useOneAtATime';

export type SendingStatus = 'idle' | 'loading' | 'succeeded' | 'failed';

type Options = {
  /** Null for work that limits each of its steps. */
  timeLimitMs?: number | null;
  /** Shows the failure, in place of the general error modal. */
  onFailure?: (error: Error) => void;
  logFailure?: (error: Error) => void;
};

const logger = createLogger({ hook: 'useSending' });
const logAsFailed = (error: Error) => logger.error('Sending failed', { error });

/**
 * The work behind a button: one at a time, within a time limit, and a failure is seen. `send` tells
 * whether the work was done; clear a field or close a form only then, so that nothing typed is lost.
 */
export function useSending({
  timeLimitMs,
  onFailure = showGeneralErrorModal,
  logFailure = logAsFailed,
}: Options = {}) {
  const oneAtATime = useOneAtATime();
  const [status, setStatus] = useState<SendingStatus>('idle');

  const limited = (work: () => Promise<unknown>) =>
    timeLimitMs === null ? work() : withPatience(work(), timeLimitMs);

  async function send(work: () => Promise<unknown>): Promise<boolean> {
    let isDone = false;
    const tell = toThisPerson(onFailure);
    await oneAtATime(async () => {
      setStatus('loading');
      try {
        await limited(work);
        isDone = true;
        setStatus('succeeded');
      } catch (thrown) {
        const error = toError(thrown);
        logFailure(error);
        setStatus('failed');
        tell(error);
      }
    });
    return isDone;
  }

  return { send, status, isSending: status === 'loading', reset: () => setStatus('idle') };
}
