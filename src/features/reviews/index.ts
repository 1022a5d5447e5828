export { fetchUserReviewCount } from './reviewCount';
