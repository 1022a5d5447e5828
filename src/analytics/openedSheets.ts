import { store } from '#/core/store/store';
import { FeatureGroup, FeatureName } from './events';
import { trackFeature } from './track';

/** Counts each sheet that comes up, whoever opens it, until the result is called. */
export function countOpenedSheets(): () => void {
  const openSheet = () => store.getState().bottomSheetVisibility.currentSheet;
  let last = openSheet();
  return store.subscribe(() => {
    const sheet = openSheet();
    if (sheet === last) return;
    last = sheet;
    if (!sheet) return;
    trackFeature(FeatureName.BOTTOM_SHEET, 'open', { feature_group: FeatureGroup.Main });
  });
}
