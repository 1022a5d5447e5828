export { ProfileReviewsTab } from './profile/ProfileReviewsTab';
