import { FeatureGroup, FeatureName } from '#/analytics/events';
import type { TextKey } from '#/i18n';
import type { IconName } from '#/ui/icon/Icon';

type Item = { title: TextKey; iconName: IconName; featureGroup: FeatureGroup };

const { RECIPE_MANAGEMENT, FOLDER_MANAGEMENT } = FeatureGroup;

/** The ways to add something, by the name under which they are counted. */
export const ACTION_SHEET_ITEMS = {
  [FeatureName.RECIPE_ADD_MANUAL]: {
    title: 'Actions.Manual.title',
    iconName: 'ManualBig',
    featureGroup: RECIPE_MANAGEMENT,
  },
  [FeatureName.RECIPE_ADD_LINK]: {
    title: 'Actions.Links.title',
    iconName: 'Link',
    featureGroup: RECIPE_MANAGEMENT,
  },
  [FeatureName.RECIPE_ADD_BROWSER]: {
    title: 'Actions.Browser.title',
    iconName: 'networkIcon',
    featureGroup: RECIPE_MANAGEMENT,
  },
  [FeatureName.RECIPE_ADD_SCAN_CAMERA]: {
    title: 'Actions.Scan.title',
    iconName: 'RectangleCamera',
    featureGroup: RECIPE_MANAGEMENT,
  },
  [FeatureName.RECIPE_ADD_SCAN_GALLERY]: {
    title: 'Actions.Image.title',
    iconName: 'ImageIcon',
    featureGroup: RECIPE_MANAGEMENT,
  },
  [FeatureName.RECIPE_ADD_TEXT]: {
    title: 'Actions.Text.title',
    iconName: 'Text',
    featureGroup: RECIPE_MANAGEMENT,
  },
  [FeatureName.FOLDER_CREATION]: {
    title: 'Actions.Folder.title',
    iconName: 'Folder',
    featureGroup: FOLDER_MANAGEMENT,
  },
} as const satisfies Record<string, Item>;

export type ActionSheetItemId = keyof typeof ACTION_SHEET_ITEMS;

export const ACTION_SHEET_ROWS: readonly (readonly ActionSheetItemId[])[] = [
  [FeatureName.RECIPE_ADD_MANUAL, FeatureName.RECIPE_ADD_LINK, FeatureName.RECIPE_ADD_BROWSER],
  [
    FeatureName.RECIPE_ADD_SCAN_CAMERA,
    FeatureName.RECIPE_ADD_SCAN_GALLERY,
    FeatureName.RECIPE_ADD_TEXT,
    FeatureName.FOLDER_CREATION,
  ],
];
