export const AnalyticsEventName = {
  USER_SIGNUP: 'user_signup',
  USER_LOGIN: 'user_login',
  USER_LOGOUT: 'user_logout',
  FEATURE_USED: 'feature_used',
  BUTTON_CLICKED: 'button_clicked',
  CONTACT_US: 'contact_us',
  INTERCOM_MESSENGER_OPENED: 'intercom_messenger_opened',
  SCREEN_VIEWED: 'screen_viewed',
  ONBOARDING_SCREEN_VIEWED: 'onboarding_screen_viewed',
  ONBOARDING_FINISHED: 'onboarding_finished',
  SESSION_STARTED: 'session_started',
  SESSION_ENDED: 'session_ended',
  ERROR_OCCURRED: 'error_occurred',
  ACCOUNT_DELETED: 'account_deleted',
  APP_INSTALL_ATTRIBUTED: 'app_install_attributed',
  APP_FIRST_OPENED: 'app_first_opened',
  USER_FIRST_OPENED: 'user_first_opened',
  DEEP_LINK_OPENED: 'deep_link_opened',
  RECIPE_VIEWED: 'recipe_viewed',
  RECIPE_PHOTO_THUMBNAIL_OPENED: 'recipe_photo_thumbnail_opened',
  LANGUAGE_SELECTED: 'language_selected',
  GROCERY_DELIVERY: 'grocery_delivery',
  SHARE_EVENT: 'share_event',
  TASTE_PROFILE_LOCKED_VIEWED: 'taste_profile_locked_viewed',
  TASTE_PROFILE_PROGRESS_TAPPED: 'taste_profile_progress_tapped',
  TASTE_PROFILE_UNLOCKED: 'taste_profile_unlocked',
  TASTE_PROFILE_VIEWED: 'taste_profile_viewed',
  TASTE_PROFILE_CELEBRATION_SHOWN: 'taste_profile_celebration_shown',
  TASTE_PROFILE_CELEBRATION_SHARED: 'taste_profile_celebration_shared',
  TASTE_PROFILE_CELEBRATION_DISMISSED: 'taste_profile_celebration_dismissed',
  REDUCE_RECIPE_COST_EDUCATION_MODAL_SHOWN: 'reduce_recipe_cost_education_modal_shown',
  REDUCE_RECIPE_COST_EDUCATION_MODAL_DISMISSED: 'reduce_recipe_cost_education_modal_dismissed',
  REDUCE_RECIPE_COST_EDUCATION_MODAL_CTA_TAPPED: 'reduce_recipe_cost_education_modal_cta_tapped',
  PLATES_EDUCATION_MODAL_SHOWN: 'plates_education_modal_shown',
  PLATES_EDUCATION_MODAL_DISMISSED: 'plates_education_modal_dismissed',
  PLATES_EDUCATION_MODAL_CTA_TAPPED: 'plates_education_modal_cta_tapped',
  ADD_FRIEND_TAPPED: 'add_friend_tapped',
  FRIEND_AVATAR_TAPPED: 'friend_avatar_tapped',
  FRIENDS_HEADER_TAPPED: 'friends_header_tapped',
  TRENDING_PLATE_TAPPED: 'trending_plate_tapped',
  CREATORS_HEADER_TAPPED: 'creators_header_tapped',
  CREATOR_PAGE_VIEWED: 'creator_page_viewed',
  PLATE_VIEWED: 'plate_viewed',
  PLATE_LIKED: 'plate_liked',
  PLATE_UNLIKED: 'plate_unliked',
  PLATE_FAVORITED: 'plate_favorited',
  PLATE_UNFAVORITED: 'plate_unfavorited',
} as const;
export type AnalyticsEventName = (typeof AnalyticsEventName)[keyof typeof AnalyticsEventName];

/** Events that only one place sends; they go by their plain names there. */
type SingleSenderEvent =
  | 'recipe_photo_swap_toggled'
  | 'plates_education_viewed'
  | 'plates_education_cta_tapped'
  | 'plates_education_dismissed'
  | 'import_outcome_see_why_tapped'
  | 'import_outcome_education_opened'
  | 'import_loading_overlay_recovered'
  | 'home_card_thumbnail_tapped'
  | 'home_recipe_recovery_retry'
  | 'profile_banner_saved'
  | 'profile_banner_deleted'
  | 'review_created'
  | 'review_updated'
  | 'review_deleted'
  | 'review_liked'
  | 'review_unliked'
  | 'review_reported'
  | 'review_share_cta_shown'
  | 'review_share_cta_shared'
  | 'review_share_cta_skipped'
  | 'test_posthog'
  | 'test_customerio';

export type ProductEvent = AnalyticsEventName | SingleSenderEvent;

export const FeatureName = {
  BOTTOM_SHEET: 'bottom_sheet',
  SEARCH: 'search',
  CLIPBOARD_SNACKBAR: 'clipboard_snackbar',
  RECIPE_ADD_MANUAL: 'recipe_add_manual',
  RECIPE_ADD_LINK: 'recipe_add_link',
  RECIPE_ADD_BROWSER: 'recipe_add_browser',
  RECIPE_ADD_IMPORT: 'recipe_add_import',
  RECIPE_ADD_SCAN_CAMERA: 'recipe_add_scan_camera',
  RECIPE_ADD_SCAN_GALLERY: 'recipe_add_scan_gallery',
  RECIPE_ADD_TEXT: 'recipe_add_text',
  RECIPE_ADD_CREATOR: 'recipe_add_creator',
  RECIPE_EDIT: 'recipe_edit',
  REDUCE_RECIPE_COST: 'reduce_recipe_cost',
  DIRECTION_STEP_TIMER: 'direction_step_timer',
  CREATOR_PILL_BUTTON: 'creator_pill_button',
  NUTRITION_FACTS: 'nutrition_facts',
  FOLDER_CREATION: 'folder_creation',
  FOLDER_ADD_RECIPE: 'folder_add_recipe',
  FOLDER_INVITE_COLLABORATOR: 'folder_invite_collaborator',
  HOME_SEARCH: 'home_search',
  RECIPE_SEARCH: 'recipe_search',
  CREATOR_PROFILE_SEARCH: 'creator_profile_search',
  DELETE_ACCOUNT_NAVIGATION: 'delete_account_navigation',
  GROCERY_LIST_CREATION: 'grocery_list_creation',
  GROCERY_ITEM_ADDITION: 'grocery_item_addition',
  GROCERY_ITEM_EDIT: 'grocery_item_edit',
  GROCERY_ITEM_MARK_ALL_AS_COMPLETED: 'grocery_item_mark_all_as_completed',
  GROCERY_ITEM_CLEAR_ALL: 'grocery_item_clear_all',
  GROCERY_ITEM_DELETION: 'grocery_item_deletion',
  GROCERY_LIST_DELETE_BY_RECIPE: 'grocery_list_delete_by_recipe',
  GROCERY_LIST_LEAVE_OR_DELETE: 'grocery_list_leave_or_delete',
  GROCERY_LIST_ACCEPT_INVITATION: 'grocery_list_accept_invitation',
  GROCERY_LIST_COPY_TO_CLIPBOARD: 'grocery_list_copy_to_clipboard',
  GROCERY_LIST_ADD_RECIPE: 'grocery_list_add_recipe',
  GROCERY_LIST_DELIVER_GROCERIES: 'grocery_list_deliver_groceries',
  FOLLOW_CREATOR: 'follow_creator',
  UNFOLLOW_CREATOR: 'unfollow_creator',
} as const;
export type FeatureName = (typeof FeatureName)[keyof typeof FeatureName];

export const FeatureGroup = {
  Main: 'Main',
  CLIPBOARD: 'clipboard',
  CREATORS: 'creators',
  RECIPE_MANAGEMENT: 'recipe_management',
  FOLDER_MANAGEMENT: 'folder_management',
  SEARCH: 'search',
  GROCERY_LIST: 'grocery_list',
} as const;
export type FeatureGroup = (typeof FeatureGroup)[keyof typeof FeatureGroup];

export const ShareType = {
  Recipe: 'recipe',
  Folder: 'folder',
  GroceryList: 'grocery_list',
  CreatorProfile: 'creator_profile',
  FriendInvite: 'friend_invite',
} as const;
export type ShareType = (typeof ShareType)[keyof typeof ShareType];

export const ShareSource = {
  ActionsMenu: 'actions_menu',
  FirstRecipeSavedCelebration: 'first_recipe_saved_celebration',
} as const;
export type ShareSource = (typeof ShareSource)[keyof typeof ShareSource];

export const PlateViewContext = {
  OWN_PROFILE: 'own_profile',
  OWN_PLATES_LIST: 'own_plates_list',
  OWN_FAVORITES: 'own_favorites',
  FRIEND_PROFILE: 'friend_profile',
  SOCIAL_FRIENDS_PLATES: 'social_friends_plates',
  SOCIAL_TRENDING_PLATES: 'social_trending_plates',
  RECIPE_SCREEN: 'recipe_screen',
} as const;
export type PlateViewContext = (typeof PlateViewContext)[keyof typeof PlateViewContext];

export const SpecialButtons = {
  TAVO_PLATE_ICON: 'tavo_plate_icon',
} as const;
export type SpecialButtons = (typeof SpecialButtons)[keyof typeof SpecialButtons];

export const RecipeCostFeatureUsedAction = {
  CARD_TAP: 'card_tap',
  FLOW_STARTED: 'flow_started',
  FIND_SAVINGS_STARTED: 'find_savings_started',
  SAVINGS_LOADED: 'savings_loaded',
  SWAP_TOGGLED: 'swap_toggled',
  BUDGET_RECIPE_SAVED: 'budget_recipe_saved',
  ERROR: 'error',
} as const;
export type RecipeCostFeatureUsedAction =
  (typeof RecipeCostFeatureUsedAction)[keyof typeof RecipeCostFeatureUsedAction];

export const DirectionStepTimerAction = {
  OPENED: 'opened',
  STARTED: 'started',
  COMPLETED: 'completed',
  CLOSED: 'closed',
} as const;
export type DirectionStepTimerAction =
  (typeof DirectionStepTimerAction)[keyof typeof DirectionStepTimerAction];

export const RecipeManagementFeatureUsedAction = {
  ACTIONS_MENU_CLICK: 'actions_menu_click',
  COMPLETE: 'complete',
} as const;
export type RecipeManagementFeatureUsedAction =
  (typeof RecipeManagementFeatureUsedAction)[keyof typeof RecipeManagementFeatureUsedAction];

export const RecipeAddEntryPoint = {
  ACTIONS_SHEET: 'actions_sheet',
} as const;
export type RecipeAddEntryPoint = (typeof RecipeAddEntryPoint)[keyof typeof RecipeAddEntryPoint];

export const AuthMethod = {
  EMAIL: 'email',
  GOOGLE: 'google',
  APPLE: 'apple',
  PASSWORDLESS: 'passwordless',
} as const;
export type AuthMethod = (typeof AuthMethod)[keyof typeof AuthMethod];
