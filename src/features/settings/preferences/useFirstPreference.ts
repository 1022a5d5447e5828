import { useState } from 'react';

import { type UserPreferences, usePreferences } from '#/features/accounts';

/** A preference as it was when the screen opened, or once it was known. */
export function useFirstPreference<Value>(read: (preferences: UserPreferences) => Value): Value {
  const { userPreferences, isLoading } = usePreferences();
  const [first, setFirst] = useState<{ value: Value }>();
  if (first) return first.value;
  const value = read(userPreferences);
  if (!isLoading) setFirst({ value });
  return value;
}
