export { default as onboardingBrowserIntro } from './onboardingBrowserIntro.mp4';
export { default as onboardingInstagramIntro } from './onboardingInstagramIntro.mp4';
export { default as onboardingTiktokIntro } from './onboardingTiktokIntro.mp4';
