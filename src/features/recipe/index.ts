export { getTimeText } from './getTimeText';
export { ReviewIndicator } from './header/ReviewIndicator';
export { VideoModalWithControls } from './media/VideoModalWithControls';
export { CrossFadeView } from './servings/CrossFadeView';
export { CollapsibleTabs } from './tabs/CollapsibleTabs';
export { TabsBar } from './tabs/TabsBar';
export { useNearestIndex } from './tabs/useNearestIndex';
export { useShouldHideDemoSurfaces } from './useShouldHideDemoSurfaces';
