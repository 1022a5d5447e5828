/*
 * Gives the rest of the app plain functions for analytics. They pass their arguments to the one
 * shared analyticsService, and a few add a fixed feature name, action or property on the way.
 * Nothing is stored or caught here: a function that returns a promise hands back the service's
 * own, so a failure is the caller's to handle.
 */
import {
  type DirectionStepTimerAction,
  type FeatureGroup,
  FeatureName,
  type ProductEvent,
  RecipeAddEntryPoint,
  type RecipeCostFeatureUsedAction,
  RecipeManagementFeatureUsedAction,
} from './events';
import { analyticsService, type EventProperties } from './service';

// No screen calls trackTasteProfileLockedViewed, trackTasteProfileUnlocked and
// trackTasteProfileViewed yet.

export { analyticsService };

/**
 * The splash screen races this promise against a time limit and logs its rejection, so a failed
 * start has to stay visible to the caller.
 */
export function initializeAnalytics(): Promise<void> {
  return analyticsService.initialize();
}

export function trackEvent(name: ProductEvent, properties?: EventProperties): void {
  analyticsService.track(name, properties);
}

/**
 * The action is any string here, so the compiler can't tell whether it suits the feature; the
 * functions below that take an action type do check it.
 */
export function trackFeature(
  featureName: FeatureName,
  action: string,
  extra?: EventProperties,
): void {
  analyticsService.feature(featureName, action, extra);
}

export function trackRecipeManagementFeatureComplete(featureName: FeatureName): void {
  analyticsService.feature(featureName, RecipeManagementFeatureUsedAction.COMPLETE, {
    feature_group: 'recipe_management',
  });
}

/**
 * The feature's name travels twice, as the feature and as the type property, while the caller
 * chooses only the group.
 */
export function trackRecipeAddFromActionsSheet(
  featureName: FeatureName,
  { feature_group }: { feature_group: FeatureGroup },
): void {
  analyticsService.feature(featureName, RecipeManagementFeatureUsedAction.ACTIONS_MENU_CLICK, {
    feature_group,
    type: featureName,
    entry_point: RecipeAddEntryPoint.ACTIONS_SHEET,
  });
}

/**
 * The extra properties are spread last, so a feature_group among them would replace
 * 'recipe_management'.
 */
export function trackReduceRecipeCostFeature(
  action: RecipeCostFeatureUsedAction,
  extra?: EventProperties,
): void {
  analyticsService.feature(FeatureName.REDUCE_RECIPE_COST, action, {
    feature_group: 'recipe_management',
    ...extra,
  });
}

export function trackDirectionStepTimer(
  action: DirectionStepTimerAction,
  extra?: EventProperties,
): void {
  analyticsService.feature(FeatureName.DIRECTION_STEP_TIMER, action, extra);
}

export function buttonPressed(buttonId: string, extra?: EventProperties): void {
  analyticsService.button(buttonId, extra);
}

export function identifyUser(userId: string, traits?: EventProperties): void {
  analyticsService.identify(userId, traits);
}

export function setAnalyticsImpersonationMode(on: boolean): void {
  analyticsService.setImpersonationMode(on);
}

/**
 * Takes milliseconds. Session tracking calls it without a screen, for the visit as a whole, and
 * doesn't wait for the result.
 */
export function updateAverageTime(
  userId: string | undefined,
  durationMs: number,
  screen?: string,
): Promise<number> {
  return analyticsService.updateAverageTime(userId, durationMs, screen);
}

export function getAverageScreenTime(userId: string, screenName: string): Promise<number> {
  return analyticsService.getAverageScreenTime(userId, screenName);
}

export function trackSessionStart(userId: string | undefined, extra?: EventProperties): void {
  analyticsService.sessionStart(userId, extra);
}

/**
 * Session tracking asks for the user again when a visit ends, so this id may differ from the one
 * sent at its start.
 */
export function trackSessionEnd(
  userId: string | undefined,
  durationMs: number,
  extra?: EventProperties,
): void {
  analyticsService.sessionEnd(userId, durationMs, extra);
}

export function resetAnalyticsIdentity(): Promise<void> {
  return analyticsService.reset();
}

export function setAnalyticsOnboardingVariant(variant: string): void {
  analyticsService.setOnboardingVariant(variant);
}

export function recordUserFirstOpenIfNeeded(userId: string): Promise<void> {
  return analyticsService.recordUserFirstOpenIfNeeded(userId);
}

export function trackTasteProfileLockedViewed(saveCount: number): void {
  analyticsService.tasteProfileLockedViewed(saveCount);
}

export function trackTasteProfileProgressTapped(saveCount: number): void {
  analyticsService.tasteProfileProgressTapped(saveCount);
}

export function trackTasteProfileUnlocked(saveCount: number): void {
  analyticsService.tasteProfileUnlocked(saveCount);
}

export function trackTasteProfileViewed(): void {
  analyticsService.tasteProfileViewed();
}
