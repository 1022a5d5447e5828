import { Access } from '../rules/access';
import { accessRules } from '../rules/rules';
import { ApiError, type ApiRequest, type Caller, type Fields } from '../types';
import { idIn } from './input';

type Request = Pick<ApiRequest, 'caller' | 'services'>;

export const isAdministrator = ({ claims }: Caller) =>
  claims.adminRole === 'super_admin' || claims.adminRole === 'team';

export function requireAdministrator(caller: Caller): void {
  if (!isAdministrator(caller)) throw new ApiError(403, 'Only administrators may do this.');
}

/** The recipe named in the request, if the caller may see it. */
export function readableRecipe(
  { caller, services: { store } }: Request,
  fields: Record<string, unknown>,
) {
  const id = idIn(fields, 'recipe_id');
  const recipe = store.get(`recipes/${id}`)?.fields;
  const mayRead = new Access(accessRules, store).mayGet(caller, `recipes/${id}`, recipe);
  if (!recipe || !mayRead) throw new ApiError(404, 'Recipe not found');
  return { id, recipe };
}

export const ownsRecipe = ({ caller }: Request, recipe: Fields) =>
  recipe.owner_uid === caller.uid || isAdministrator(caller);

/** The recipe named in the request, if the caller may change it. */
export function ownRecipe(request: Request, fields: Record<string, unknown>) {
  const found = readableRecipe(request, fields);
  if (ownsRecipe(request, found.recipe)) return found;
  throw new ApiError(403, 'This recipe belongs to somebody else.');
}

/** The creator page of the caller, for whom recipes are made in creator mode. */
export function creatorPage({ caller, services: { store } }: Request) {
  const [page] = store.query({
    from: 'creators',
    where: [['user_id', '==', caller.uid]],
    limit: 1,
  });
  if (!page) throw new ApiError(403, 'You have no creator page.');
  return { id: page.id, name: String(page.fields.name ?? '') };
}
