export { NotificationBell } from './NotificationBell';
export { useNotifications } from './useNotifications';
