export { HomeLayout } from './header/HomeLayout';
export { useNotifications } from './header/useNotifications';
export { useFollowingUsersSubscription } from './useFollowingUsersSubscription';
