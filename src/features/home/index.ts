export { HomeLayout } from './header/HomeLayout';
export { useFollowingUsersSubscription } from './useFollowingUsersSubscription';
