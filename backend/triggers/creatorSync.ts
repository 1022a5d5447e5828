import type { Trigger } from '../types';

/** Accounts at other services can't be listed from here, so a job ends at once and says why. */
export const creatorSync: Trigger = ({ store }) => {
  store.onChange('creator_sync_jobs/{id}', ({ path, after }) => {
    if (after?.fields.status !== 'pending') return;
    store.update(path, {
      status: 'failed',
      message: 'The local back end cannot read accounts of other services.',
    });
  });
};
