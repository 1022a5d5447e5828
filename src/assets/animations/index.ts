export { default as firstRecipeFireworks } from './firstRecipeFireworks.lottie';
