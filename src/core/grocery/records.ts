import type { CollaboratorRole } from '#/core/folders/records';
import type { Ingredient } from '#/core/recipes/records';

export interface GroceryList {
  uid: string;
  listName: string;
  owner_uid: string;
  /** Everybody on the list, its owner first. */
  collaborators: string[];
  permissions: Record<string, CollaboratorRole>;
  created_at: string;
  updated_at: string;
}

export interface GroceryItem extends Ingredient {
  uid: string;
  /** Empty for a line that somebody typed. */
  recipeId: string;
  /** Who added it. */
  userId: string;
  checked: boolean;
  updated_at?: string;
}
