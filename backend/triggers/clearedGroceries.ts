import { deleteField, type Trigger } from '../types';

/** Whoever clears a list may do so without a connection, while somebody else still shops from it. */
export const clearedGroceries: Trigger = ({ store }) => {
  store.onChange('groceryList/{id}/items/{item}', ({ path, after }) => {
    if (after?.fields.cleared !== true) return;
    if (after.fields.checked === true) store.delete(path);
    else store.update(path, { cleared: deleteField() });
  });
};
