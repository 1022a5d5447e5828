/*
 * Reads the signed-in person's savings by recipe, and reads them again on each return to the
 * screen. The user's id is the key of the read, null when nobody is signed in.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useRead } from '#/core/async/useRead';
import type { SavingsBreakdownItem } from '#/core/recipes/cost';
import { useAuth } from '#/features/accounts';

import { fetchUserSavingsBreakdown } from '../service';

/**
 * One shared array, so that renders without data get the same reference instead of a new empty
 * list each time.
 */
const NONE: SavingsBreakdownItem[] = [];

/** Read anew whenever one comes back to the screen. */
export function useUserSavingsBreakdown() {
  const uid = useAuth().user?.uid ?? null;
  const { data = NONE, isLoading, refresh, error } = useRead(uid, fetchUserSavingsBreakdown);
  const isFocused = useIsFocused();
  // Keeps the first focus from asking for a refresh. Once the screen has been left it stays true,
  // so each later return reads again.
  const wasLeft = useRef(false);
  // Lets the effect call the latest refresh while depending on focus alone; a new refresh function
  // doesn't start a read.
  const readAgain = useEffectEvent(refresh);
  useEffect(() => {
    if (!isFocused) wasLeft.current = true;
    else if (wasLeft.current) void readAgain();
  }, [isFocused]);
  return { breakdownItems: data, isLoading, error, retry: refresh };
}
