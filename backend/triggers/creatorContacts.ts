import { deleteField, type Trigger } from '../types';

/**
 * Everybody reads a creator's page. Those of earlier approvals still hold the applicant's e-mail
 * address and phone number, which each start of the back end takes off.
 */
export const creatorContacts: Trigger = ({ store }) => {
  for (const { path, fields } of store.query({ from: 'creators' })) {
    if (fields.email || fields.phone) {
      store.update(path, { email: deleteField(), phone: deleteField() });
    }
  }
};
