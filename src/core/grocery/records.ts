import type { Timestamp } from 'firebase/firestore';
import type { CollaboratorRole } from '#/core/folders/records';
import type { Ingredient } from '#/core/recipes/records';

export const GROCERY_LISTS = 'groceryList';

export interface GroceryList {
  uid: string;
  listName: string;
  owner_uid: string;
  /** Everybody on the list, its owner first. */
  collaborators: string[];
  /** A member without an entry is an editor. */
  permissions: Record<string, CollaboratorRole>;
  created_at: string;
  updated_at: string;
}

export interface GroceryItem extends Ingredient {
  uid: string;
  /** Empty for a line that somebody typed. */
  recipeId: string;
  /** Who added it; missing on a line that was stored as it was typed. */
  userId?: string;
  checked: boolean;
  /** Somebody has cleared it away, and deletes it unless it has been unticked by then. */
  cleared?: boolean;
  updated_at?: string;
}

/** An item before it is stored. One that has its id already is written under that. */
export type NewGroceryItem = Omit<GroceryItem, 'uid'> & { uid?: string };

/** An invitation to one list; its document's id is the token. */
export interface CollaborationInvite {
  expiration: Timestamp;
  status: string;
  listName: string;
  inviterUid: string;
  /** Empty for an invitation that travels as a link. */
  invitedUid: string;
}

/** Typed lines were once stored under the recipe "manual". */
export const isFromRecipe = ({ recipeId }: Pick<GroceryItem, 'recipeId'>) =>
  Boolean(recipeId) && recipeId !== 'manual';

/** Lists and items hold their times as text, by the phone's clock. */
export const timeNow = () => new Date().toISOString();
