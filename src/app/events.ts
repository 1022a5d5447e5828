/*
 * Defines the app's events, what each carries, and the bus that delivers them. One table maps a
 * readable key to the name under which an event travels, and a second type maps that name to its
 * payload; the typed operations are derived from both, so a publisher and its subscribers can't
 * disagree on the shape. All of them end in the two general methods, subscribe and publish, which
 * share one set of subscriptions. Nothing is stored for later: an event reaches only the handlers
 * subscribed at the moment it is published.
 */
import type { RecipeFolder } from '#/core/folders/records';
import type { UserPlate } from '#/core/plates/plates';
import type { RecipeCostReduction } from '#/core/recipes/cost';
import type { MediaItem } from '#/core/recipes/records';
import type { IconName } from '#/ui/icon/Icon';

/** The names under which events travel, by the key that their typed operations carry. */
export const EventBusEvent = {
  RecipeImported: 'RecipeImported',
  RecipeBackgroundImportStarted: 'RECIPE_BACKGROUND_IMPORT_STARTED',
  LoadingScreenShown: 'SHOW_LOADING',
  LoadingScreenDismissed: 'HIDE_LOADING',
  MiniLoadingShown: 'SHOW_MINI_LOADING',
  MiniLoadingDismissed: 'HIDE_MINI_LOADING',
  FolderUpdated: 'FOLDER_UPDATED',
  FolderDeleted: 'FOLDER_DELETED',
  GroceryListDeleted: 'GROCERY_LIST_DELETED',
  GroceryListsUpdated: 'GROCERY_LISTS_UPDATED',
  FriendsUpdated: 'FRIENDS_UPDATED',
  RecipeUpdated: 'RECIPE_UPDATED',
  RecipeCostSavingsUnlocked: 'RECIPE_COST_SAVINGS_UNLOCKED',
  RecipeDeleted: 'RECIPE_DELETED',
  RecipeImportLoadingScreenShown: 'SHOW_RECIPE_IMPORT_LOADING',
  RecipeImportLoadingScreenDismissed: 'HIDE_RECIPE_IMPORT_LOADING',
  RecipeImportLoadingScreenHidden: 'RECIPE_IMPORT_LOADING_SCREEN_HIDDEN',
  ImageUploading: 'IMAGE_UPLOADING',
  ImageUploaded: 'IMAGE_UPLOADED',
  ImageReady: 'IMAGE_READY',
  ScrollToRecipeReviews: 'SCROLL_TO_RECIPE_REVIEWS',
  ScrollToRecipeCost: 'SCROLL_TO_RECIPE_COST',
  PlateDraftRecipeLinked: 'PLATE_DRAFT_RECIPE_LINKED',
  PlateDraftRecipeLinkDismissed: 'PLATE_DRAFT_RECIPE_LINK_DISMISSED',
  FavoritePlateChosen: 'FAVORITE_PLATE_CHOSEN',
  GroceryListPlateButtonPressed: 'GROCERY_LIST_PLATE_BUTTON_PRESSED',
  GroceryAddIngredientInputVisibilityChanged: 'GROCERY_ADD_INGREDIENT_INPUT_VISIBILITY_CHANGED',
} as const;

/** A short notice at the bottom of the screen; every member may be left out. */
export interface SnackBarAlert {
  message?: string;
  /** Milliseconds, 3000 by default. */
  duration?: number;
  /** An address, a picture of the app or an uploaded picture; shown in place of the icon. */
  itemImage?: string | number | MediaItem | null;
  /** A creator's picture is round. */
  type?: 'folder' | 'creator';
  iconName?: IconName;
  /** Shown in bold after the message. */
  itemTitle?: string;
  actionText?: string;
  onActionPress?: () => void;
}

/**
 * An object without properties. Unlike undefined it has to be passed, so the typed operations for
 * these events send {} themselves.
 */
type Nothing = Record<string, never>;

/** What travels with each event; `undefined` where nothing does. */
export interface EventPayloads {
  RecipeImported: { userKitchenRecipeDocUid?: string; recipeId?: string };
  RECIPE_BACKGROUND_IMPORT_STARTED: undefined;
  /**
   * May arrive as undefined when sent with the general publish; the typed operation sends an
   * object in any case, so handlers have to cope with both.
   */
  SHOW_LOADING: { title?: string; messages?: string[] } | undefined;
  HIDE_LOADING: undefined;
  SHOW_MINI_LOADING: { title: string };
  HIDE_MINI_LOADING: undefined;
  FOLDER_UPDATED: { folderId: string };
  FOLDER_DELETED: { folderId: string };
  GROCERY_LIST_DELETED: { listId: string };
  GROCERY_LISTS_UPDATED: { listId?: string };
  FRIENDS_UPDATED: Nothing;
  RECIPE_UPDATED: { recipeId: string; platePhotoState?: 'present' | 'absent' };
  RECIPE_COST_SAVINGS_UNLOCKED: { recipeId: string; reduction: RecipeCostReduction };
  RECIPE_DELETED: { recipeId: string };
  SHOW_RECIPE_IMPORT_LOADING: undefined;
  HIDE_RECIPE_IMPORT_LOADING: { forceDismiss: boolean } | undefined;
  RECIPE_IMPORT_LOADING_SCREEN_HIDDEN: undefined;
  /**
   * Nothing is known about the payload, so a handler must check it before use. As unknown includes
   * undefined, it may also be left out when publishing.
   */
  IMAGE_UPLOADING: unknown;
  IMAGE_UPLOADED: unknown;
  IMAGE_READY: unknown;
  SCROLL_TO_RECIPE_REVIEWS: { recipeId: string };
  SCROLL_TO_RECIPE_COST: { recipeId: string };
  PLATE_DRAFT_RECIPE_LINKED: { recipeId: string; recipeName: string };
  PLATE_DRAFT_RECIPE_LINK_DISMISSED: Nothing;
  FAVORITE_PLATE_CHOSEN: { plate: UserPlate };
  GROCERY_LIST_PLATE_BUTTON_PRESSED: undefined;
  GROCERY_ADD_INGREDIENT_INPUT_VISIBILITY_CHANGED: { isVisible: boolean };
  /**
   * From here on the events have no key in EventBusEvent and so no typed operations; they go
   * through the general subscribe and publish.
   */
  SHOW_ALERT: SnackBarAlert | undefined;
  HIDE_ALERT: undefined;
  CREATOR_PROFILE_UPDATED: undefined;
  RECIPE_ADDED: { recipeId: string; folderIds: string[] };
  GL_RELOAD_LIST: undefined;
  COLLABORATOR_ID: RecipeFolder;
}

type EventName = keyof EventPayloads;
type EventKey = keyof typeof EventBusEvent;
/**
 * Goes from key to name to payload: 'FolderUpdated' gives 'FOLDER_UPDATED', which gives {
 * folderId: string }. A name in the table that EventPayloads lacks fails to compile here.
 */
type PayloadOf<Key extends EventKey> = EventPayloads[(typeof EventBusEvent)[Key]];
type Handler<Payload> = (payload: Payload) => void;
/**
 * Makes the payload optional exactly when undefined is allowed: HIDE_LOADING can be published with
 * the name alone, while FOLDER_UPDATED without a folderId is a compile error.
 */
type Arguments<Payload> = undefined extends Payload ? [payload?: Payload] : [payload: Payload];

interface Subscription {
  name: EventName;
  /**
   * Handlers of different payloads share one set, and a function that takes any type of payload
   * can be assigned to one that takes never. The price is the cast in publish.
   */
  handler: Handler<never>;
}

/**
 * Tells screens, sheets and services of different features what just happened. Handlers run inside
 * the publisher's call, in the order in which they subscribed, and their errors reach the publisher.
 */
export class EventBus {
  /**
   * A Set keeps the order of insertion, which is the order of delivery, and allows removal without
   * searching.
   */
  private readonly subscriptions = new Set<Subscription>();

  subscribe<Name extends EventName>(name: Name, handler: Handler<EventPayloads[Name]>) {
    // A new object for each call, so the same handler subscribed twice runs twice, and each
    // unsubscribe removes just its own entry.
    const subscription: Subscription = { name, handler };
    this.subscriptions.add(subscription);
    return {
      // An arrow function, so it works when detached from the object, as subscriber hands it out.
      // Calling it again does nothing.
      unsubscribe: () => {
        this.subscriptions.delete(subscription);
      },
    };
  }

  publish<Name extends EventName>(name: Name, ...[payload]: Arguments<EventPayloads[Name]>) {
    // Walks a copy, because a Set also visits entries added during the walk: a handler that
    // subscribes to the same event would be called for the one under way, and could go on without
    // end.
    for (const subscription of [...this.subscriptions]) {
      // A handler may have removed this one while the event is being delivered.
      if (subscription.name === name && this.subscriptions.has(subscription)) {
        // Comparing the names has made sure that handler and payload belong together, which the
        // compiler can't follow. A promise that a handler returns isn't awaited, so only errors
        // thrown directly reach the publisher.
        subscription.handler(payload as never);
      }
    }
  }

  /**
   * These fields are filled in when a bus is created, in the order written, and each holds a
   * function bound to its bus. They can therefore be passed around on their own, without the bus.
   */
  publishEventRecipeImported = this.publisher('RecipeImported');
  subscribeToEventRecipeImported = this.subscriber('RecipeImported');
  publishEventRecipeBackgroundImportStarted = this.publisher('RecipeBackgroundImportStarted');
  subscribeToEventRecipeBackgroundImportStarted = this.subscriber('RecipeBackgroundImportStarted');
  /**
   * Picks out the two known properties, so others on the caller's object don't travel. Called
   * without an argument it sends an object whose title and messages are undefined.
   */
  publishEventLoadingScreenShown = ({ title, messages }: PayloadOf<'LoadingScreenShown'> = {}) =>
    this.publish('SHOW_LOADING', { title, messages });
  subscribeToEventLoadingScreenShown = this.subscriber('LoadingScreenShown');
  publishEventLoadingScreenDismissed = this.publisher('LoadingScreenDismissed');
  subscribeToEventLoadingScreenDismissed = this.subscriber('LoadingScreenDismissed');
  /**
   * Passes on the title alone, for the same reason as above, but here the argument is required.
   */
  publishEventMiniLoadingShown = ({ title }: PayloadOf<'MiniLoadingShown'>) =>
    this.publish('SHOW_MINI_LOADING', { title });
  subscribeToEventMiniLoadingShown = this.subscriber('MiniLoadingShown');
  publishEventMiniLoadingDismissed = this.publisher('MiniLoadingDismissed');
  subscribeToEventMiniLoadingDismissed = this.subscriber('MiniLoadingDismissed');
  publishEventFolderUpdated = this.publisher('FolderUpdated');
  subscribeToEventFolderUpdated = this.subscriber('FolderUpdated');
  publishEventFolderDeleted = this.publisher('FolderDeleted');
  subscribeToEventFolderDeleted = this.subscriber('FolderDeleted');
  publishEventGroceryListDeleted = this.publisher('GroceryListDeleted');
  subscribeToEventGroceryListDeleted = this.subscriber('GroceryListDeleted');
  /**
   * The default spares callers an empty object when they have no particular list to name; handlers
   * then find listId undefined.
   */
  publishEventGroceryListsUpdated = (payload: PayloadOf<'GroceryListsUpdated'> = {}) =>
    this.publish('GROCERY_LISTS_UPDATED', payload);
  subscribeToEventGroceryListsUpdated = this.subscriber('GroceryListsUpdated');
  publishEventFriendsUpdated = () => this.publish('FRIENDS_UPDATED', {});
  subscribeToEventFriendsUpdated = this.subscriber('FriendsUpdated');
  publishEventRecipeUpdated = this.publisher('RecipeUpdated');
  subscribeToEventRecipeUpdated = this.subscriber('RecipeUpdated');
  publishEventRecipeCostSavingsUnlocked = this.publisher('RecipeCostSavingsUnlocked');
  subscribeToEventRecipeCostSavingsUnlocked = this.subscriber('RecipeCostSavingsUnlocked');
  publishEventRecipeDeleted = this.publisher('RecipeDeleted');
  subscribeToEventRecipeDeleted = this.subscriber('RecipeDeleted');
  publishEventRecipeImportLoadingScreenShown = this.publisher('RecipeImportLoadingScreenShown');
  subscribeToEventRecipeImportLoadingScreenShown = this.subscriber(
    'RecipeImportLoadingScreenShown',
  );
  publishEventRecipeImportLoadingScreenDismissed = this.publisher(
    'RecipeImportLoadingScreenDismissed',
  );
  subscribeToEventRecipeImportLoadingScreenDismissed = this.subscriber(
    'RecipeImportLoadingScreenDismissed',
  );
  publishEventRecipeImportLoadingScreenHidden = this.publisher('RecipeImportLoadingScreenHidden');
  subscribeToEventRecipeImportLoadingScreenHidden = this.subscriber(
    'RecipeImportLoadingScreenHidden',
  );
  publishEventImageUploading = this.publisher('ImageUploading');
  subscribeToEventImageUploading = this.subscriber('ImageUploading');
  publishEventImageUploaded = this.publisher('ImageUploaded');
  subscribeToEventImageUploaded = this.subscriber('ImageUploaded');
  publishEventImageReady = this.publisher('ImageReady');
  subscribeToEventImageReady = this.subscriber('ImageReady');
  publishEventScrollToRecipeReviews = this.publisher('ScrollToRecipeReviews');
  subscribeToEventScrollToRecipeReviews = this.subscriber('ScrollToRecipeReviews');
  publishEventScrollToRecipeCost = this.publisher('ScrollToRecipeCost');
  subscribeToEventScrollToRecipeCost = this.subscriber('ScrollToRecipeCost');
  publishEventPlateDraftRecipeLinked = this.publisher('PlateDraftRecipeLinked');
  subscribeToEventPlateDraftRecipeLinked = this.subscriber('PlateDraftRecipeLinked');
  /**
   * Takes no argument and supplies the empty object that the payload type demands.
   */
  publishEventPlateDraftRecipeLinkDismissed = () =>
    this.publish('PLATE_DRAFT_RECIPE_LINK_DISMISSED', {});
  subscribeToEventPlateDraftRecipeLinkDismissed = this.subscriber('PlateDraftRecipeLinkDismissed');
  publishEventFavoritePlateChosen = this.publisher('FavoritePlateChosen');
  subscribeToEventFavoritePlateChosen = this.subscriber('FavoritePlateChosen');
  publishEventGroceryListPlateButtonPressed = this.publisher('GroceryListPlateButtonPressed');
  subscribeToEventGroceryListPlateButtonPressed = this.subscriber('GroceryListPlateButtonPressed');
  /**
   * Takes a bare boolean and wraps it, so handlers receive { isVisible: true } rather than true.
   */
  publishEventGroceryAddIngredientInputVisibilityChanged = (isVisible: boolean) =>
    this.publish('GROCERY_ADD_INGREDIENT_INPUT_VISIBILITY_CHANGED', { isVisible });
  subscribeToEventGroceryAddIngredientInputVisibilityChanged = this.subscriber(
    'GroceryAddIngredientInputVisibilityChanged',
  );

  /**
   * Makes the publishing function for a key. The rest parameter carries over whether the payload
   * is optional, so a function made for 'FolderDeleted' insists on its folderId and one for
   * 'MiniLoadingDismissed' needs nothing.
   */
  private publisher<Key extends EventKey>(key: Key) {
    return (...payload: Arguments<PayloadOf<Key>>) => this.publish(EventBusEvent[key], ...payload);
  }

  /**
   * Makes the subscribing function for a key. Unlike subscribe it returns the bare unsubscribe
   * function, which an effect can return as its cleanup.
   */
  private subscriber<Key extends EventKey>(key: Key) {
    return (handler: Handler<PayloadOf<Key>>) =>
      this.subscribe(EventBusEvent[key], handler).unsubscribe;
  }
}

/**
 * The instance that the app's modules share. An event published on another bus doesn't reach its
 * handlers.
 */
export const eventBus = new EventBus();
