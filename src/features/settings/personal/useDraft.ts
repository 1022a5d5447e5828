import { useState } from 'react';

/** What is typed into a sheet, starting from what is saved. Hiding the sheet drops it. */
export function useDraft(saved: string, isOpen: boolean) {
  const [draft, setDraft] = useState<string>();
  if (!isOpen && draft !== undefined) setDraft(undefined);
  return [draft ?? saved, setDraft] as const;
}
