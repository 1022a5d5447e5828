// Amounts as cooks read them, for every list of ingredients
export { getTimeText } from './getTimeText';
export { convertIngredient } from './measurement/convertIngredient';
export { getDisplayName } from './measurement/getDisplayName';
// A recipe's pictures and videos
export { RecipePreviewImage } from './media/RecipePreviewImage';
export { VideoModalWithControls } from './media/VideoModalWithControls';
export { LinearGradientLine } from './nutrition/LinearGradientLine';
export { getRecipeShareLink } from './sharing/useShareRecipe';
// Tabs under a header that scrolls away
export { CollapsibleTabs } from './tabs/CollapsibleTabs';
export { TabsBar } from './tabs/TabsBar';
export { useShouldHideDemoSurfaces } from './useShouldHideDemoSurfaces';
