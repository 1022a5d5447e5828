export { FoldersAndRecipesList } from './body/FoldersAndRecipesList';
export { entryKey, type KitchenListItem } from './body/kitchenOrder';
export { CreatorPillButton } from './creatorPill/CreatorPillButton';
export { CREATOR_PILL_BUTTON_HEIGHT } from './creatorPill/pill';
