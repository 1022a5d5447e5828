import { useState } from 'react';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { useAuth } from '#/features/accounts';

type Message = { text: string; isError: boolean };

const success = (text: string): Message => ({ text, isError: false });
const failure = (text: string): Message => ({ text, isError: true });

/** Starts and ends a session as somebody else, one request at a time, and tells how it went. */
export function useImpersonation() {
  const { startImpersonation, endImpersonation } = useAuth();
  const oneAtATime = useOneAtATime();
  const [isBusy, setIsBusy] = useState(false);
  const [message, setMessage] = useState<Message>();

  const run = (work: () => Promise<Message>) =>
    oneAtATime(async () => {
      setIsBusy(true);
      setMessage(undefined);
      setMessage(await work());
      setIsBusy(false);
    });

  async function start(target: string, reason: string) {
    if (!target.trim()) {
      setMessage(failure('Enter a user email, username, or UID'));
      return;
    }
    await run(async () => {
      const result = await startImpersonation(target.trim(), reason.trim() || undefined);
      return result.success
        ? success('Impersonation started')
        : failure(result.error || 'Failed to start impersonation');
    });
  }

  const end = () =>
    run(async () =>
      (await endImpersonation())
        ? success('Impersonation ended')
        : failure('Failed to end impersonation'),
    );

  return { start, end, isBusy, message };
}
