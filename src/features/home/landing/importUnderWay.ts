import { type EventPayloads, eventBus } from '#/app/events';

import { firstImport } from '../celebration/firstImport';

/**
 * What the home screen has missed when it mounts. A share may start the app, and most imports end
 * by opening the tabs anew, so it is rarely the same screen that hears of an import and shows it.
 */
export const importUnderWay = {
  /** Until its recipe has had its highlight. */
  reported: null as EventPayloads['RecipeImported'] | null,
  isOverlayShown: false,
};

/** Listens for as long as the app runs. */
export function followImports(): void {
  eventBus.subscribeToEventRecipeImported((reported) => {
    importUnderWay.reported = reported;
  });
  eventBus.subscribeToEventRecipeBackgroundImportStarted(() => firstImport.set({ hasBegun: true }));
  eventBus.subscribeToEventRecipeImportLoadingScreenShown(() => {
    importUnderWay.isOverlayShown = true;
  });
  eventBus.subscribeToEventRecipeImportLoadingScreenHidden(() => {
    importUnderWay.isOverlayShown = false;
  });
}

export function forgetReportedImport(): void {
  importUnderWay.reported = null;
}
