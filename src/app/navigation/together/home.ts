/** What the app opens with. It is fetched behind the splash, so nothing else belongs here. */
export { Home } from '#/features/home/Home';
export { followKitchenAhead } from '#/features/home/kitchenFeed/kitchenAhead';
export { HomeTabs } from '../tabs/HomeTabs';
