export { default as onboardingInstagramIntro } from './onboardingInstagramIntro.mp4';
