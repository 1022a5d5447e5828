import { useRead } from '#/core/async/useRead';
import { useAuth } from '#/features/accounts';
import { useOnReturn } from '#/ui/layout/useOnReturn';

/** Something small about the person; undefined until it is known, and when it can't be read. */
export function useAtEachVisit<Answer>(read: (uid: string) => Promise<Answer>): Answer | undefined {
  const { data, error, refresh } = useRead(useAuth().user?.uid ?? null, read);
  useOnReturn(refresh);
  return error ? undefined : data;
}
