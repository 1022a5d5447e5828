import type { ViewProps } from 'react-native';

import { adjustable } from './adjustable';

type Step = (by: 1 | -1) => void;

/** Props that let someone who can't swipe turn pages: by 1 to the next, by -1 back. */
export const useSidewaysSteps = (step: Step, _isEnabled = true): ViewProps => adjustable(step);
