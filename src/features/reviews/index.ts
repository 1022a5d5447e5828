export { ProfileReviewsTab } from './profile/ProfileReviewsTab';
export { RecipeReviewsSection } from './recipe/RecipeReviewsSection';
