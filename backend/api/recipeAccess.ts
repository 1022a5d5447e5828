import { readAs } from '../rules/reading';
import { isAdministrator, ownsRecipe } from '../rules/roles';
import { ApiError, type ApiRequest, type Caller, type Fields } from '../types';
import { idIn } from './input';

type Request = Pick<ApiRequest, 'caller' | 'services'>;

export function requireAdministrator(caller: Caller): void {
  if (!isAdministrator(caller)) throw new ApiError(403, 'Only administrators may do this.');
}

/** The recipe named in the request, if the caller may see it. */
export function readableRecipe(
  { caller, services: { store } }: Request,
  fields: Record<string, unknown>,
) {
  const id = idIn(fields, 'recipe_id');
  const recipe = readAs(store, caller, `recipes/${id}`)?.fields;
  if (!recipe) throw new ApiError(404, 'Recipe not found');
  return { id, recipe };
}

export const isOwnRecipe = ({ caller, services }: Request, recipe: Fields) =>
  ownsRecipe(services.store, recipe, caller.uid);

/** The recipe named in the request, if the caller may change it. */
export function ownRecipe(request: Request, fields: Record<string, unknown>) {
  const found = readableRecipe(request, fields);
  if (isOwnRecipe(request, found.recipe) || isAdministrator(request.caller)) return found;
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
