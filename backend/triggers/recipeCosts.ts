import { pricedContent } from '../costs/content';
import { hashOfContent } from '../costs/estimate';
import type { Trigger } from '../types';

/** A recipe that was changed has to be priced again. */
export const recipeCosts: Trigger = ({ store }) => {
  const drop = ({ id = '' }: Record<string, string>) => {
    const hash = store.get(`recipes/${id}/cost_estimate/latest`)?.fields.content_hash;
    const recipe = hash && store.get(`recipes/${id}`)?.fields;
    if (!recipe || hash === hashOfContent(pricedContent(store, id, recipe))) return;
    store.delete(`recipes/${id}/cost_estimate/latest`);
    store.delete(`recipes/${id}/cost_reduction/latest`);
  };
  store.onChange('recipes/{id}', ({ params }) => drop(params));
  store.onChange('recipes/{id}/content/latest', ({ params }) => drop(params));
};
