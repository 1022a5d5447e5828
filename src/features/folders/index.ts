export { behindOverlay } from './menus/behindOverlay';
export { FolderActionsMenu } from './menus/FolderActionsMenu';
export { FolderActionsService } from './menus/FolderActionsService';
export { RecipeActionsMenu } from './menus/RecipeActionsMenu';
export { RecipeActionsService } from './menus/RecipeActionsService';
export { shareLink, showShareLinkError } from './menus/shareLink';
export { SaveToFolder } from './saveTo/SaveToFolder';
