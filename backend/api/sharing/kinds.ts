/** A kind of document that has members, and the words by which requests and notifications name it. */
export type SharedKind = {
  collection: string;
  idName: string;
  nameField: string;
  noun: string;
  notification: string;
  /** Where viewers can do all that editors can, they gain nothing by inviting one. */
  viewersInvite?: boolean;
};

export const FOLDER: SharedKind = {
  collection: 'folders',
  idName: 'folderId',
  nameField: 'name',
  noun: 'folder',
  notification: 'folder_invitation',
};

export const GROCERY_LIST: SharedKind = {
  collection: 'groceryList',
  idName: 'listId',
  nameField: 'listName',
  noun: 'grocery list',
  notification: 'grocery_list_invitation',
  viewersInvite: true,
};

export const MEAL_PLAN: SharedKind = {
  collection: 'mealplan',
  idName: 'planId',
  nameField: 'name',
  noun: 'meal plan',
  notification: 'meal_plan_invitation',
};

export const SHARED_KINDS = [FOLDER, GROCERY_LIST, MEAL_PLAN];
