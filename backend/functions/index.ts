import type { CallableFunctions } from '../types';
import { creatorFunctions } from './creators';
import { emailCodes } from './emailCodes';
import { plateFunctions } from './plates';
import { shoppingFunctions } from './shopping';
import { videoStreamFunctions } from './videoStreams';

/** Functions that the app calls by name, one module per domain. */
export const callableFunctions: CallableFunctions = {
  ...emailCodes,
  ...creatorFunctions,
  ...plateFunctions,
  ...shoppingFunctions,
  ...videoStreamFunctions,
};
