import { useState } from 'react';

import { useRead } from '#/core/async/useRead';
import { checkUsernameAvailability } from '#/core/profile/profileDocuments';
import { createLogger } from '#/platform/logger';
import type { ValidationState } from '#/ui/inputs/validation';
import { useSearchDelay } from '#/ui/search/useSearchDelay';

import { usernameProblem } from './usernameRules';

type Verdict = { state: ValidationState; message: string };

const FINE: Verdict = { state: 'valid', message: '' };
const wrong = (message: string): Verdict => ({ state: 'invalid', message });

const logger = createLogger({ screen: 'PersonalInfo', component: 'UsernameBottomSheet' });

async function isFree(name: string): Promise<boolean> {
  try {
    return await checkUsernameAvailability(name);
  } catch (error) {
    logger.error('Error validating username: ', { error });
    throw error;
  }
}

/** Judges a name once typing has paused, or at once when it is to be saved. */
export function useUsernameCheck(name: string, saved: string) {
  const [settled, setSettled] = useState(name);
  const [asked, setAsked] = useState<string>();
  // The back end has the last word: another person may have been quicker.
  const [refused, setRefused] = useState<string>();
  useSearchDelay(name, setSettled);

  const judged = asked === name ? name : settled;
  const isChanged = judged !== saved;
  // Who has just emptied the field is about to type another name.
  const problem = isChanged && (judged || asked === '') ? usernameProblem(judged) : null;
  const question = isChanged && judged && !problem ? judged : null;
  const { data: free, error } = useRead(question, isFree);

  function verdict(): Verdict {
    if (problem) return wrong(problem);
    if (!question) return FINE;
    if (question === refused || free === false) return wrong('Username is already taken');
    if (error) return wrong('An error occurred while checking username');
    return free ? FINE : { state: 'loading', message: '' };
  }

  return {
    ...verdict(),
    isFree: question === name && free === true && name !== refused,
    judgeNow: () => setAsked(name),
    refuse: () => setRefused(name),
  };
}
