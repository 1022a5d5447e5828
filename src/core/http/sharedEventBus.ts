/*
 * Passes events between parts of the app that needn't know each other. Subscriptions sit in one
 * map outside the class, so a handler added through one instance hears what another publishes.
 * Publishing calls the handlers at once, in the order they subscribed, and keeps nothing for those
 * who come later.
 */
import { createLogger } from '#/platform/logger';

export const EVENT_TYPES = {
  UNAUTHORIZED_RESPONSE: 'UNAUTHORIZED_RESPONSE',
  TOKEN_REFRESH_NEEDED: 'TOKEN_REFRESH_NEEDED',
  TOKEN_REFRESH_SUCCESS: 'TOKEN_REFRESH_SUCCESS',
  TOKEN_REFRESH_FAILED: 'TOKEN_REFRESH_FAILED',
  NETWORK_ERROR: 'NETWORK_ERROR',
  API_ERROR: 'API_ERROR',
  USER_SIGNUP_COMPLETE: 'USER_SIGNUP_COMPLETE',
  USER_LOGIN_COMPLETE: 'USER_LOGIN_COMPLETE',
  KITCHEN_RECIPES_REFRESH: 'KITCHEN_RECIPES_REFRESH',
  RECIPE_SAVED: 'RECIPE_SAVED',
  CREATOR_FOLLOWED: 'CREATOR_FOLLOWED',
  PASSWORDLESS_EMAIL_SENT: 'PASSWORDLESS_EMAIL_SENT',
  PASSWORDLESS_AUTH_SUCCESS: 'PASSWORDLESS_AUTH_SUCCESS',
  PASSWORDLESS_AUTH_FAILED: 'PASSWORDLESS_AUTH_FAILED',
  SHOW_ALERT: 'SHOW_ALERT',
  HIDE_ALERT: 'HIDE_ALERT',
  SPECIAL_SHOW_ALERT: 'SPECIAL_SHOW_ALERT',
  LOGIN_MODAL_OPEN: 'LOGIN_MODAL_OPEN',
  PASSWORDLESS_MODAL_OPEN: 'PASSWORDLESS_MODAL_OPEN',
} as const;
export type EventType = keyof typeof EVENT_TYPES;

/** `status` when the back end answered, `error` when no answer could be used. */
export type HttpFailureEvent = { url: string; timestamp: string; status?: number; error?: string };

type Subscription = { handler: (payload: unknown) => void };

const logger = createLogger({ service: 'sharedEventBus' });

// Shared by every instance.
const subscriptions = new Map<EventType, Set<Subscription>>();

export class SharedEventBus {
  subscribe(type: EventType, handler: (payload: unknown) => void): { unsubscribe: () => void } {
    // A fresh object for each call: the same handler subscribed twice runs twice, and each
    // unsubscribe takes away only its own entry.
    const subscription = { handler };
    const ofType = subscriptions.get(type) ?? new Set();
    subscriptions.set(type, ofType.add(subscription));
    return {
      unsubscribe: () => {
        ofType.delete(subscription);
        // After `clear`, a new set may stand under this type; an old unsubscribe must not delete
        // that one.
        if (ofType.size === 0 && subscriptions.get(type) === ofType) subscriptions.delete(type);
      },
    };
  }

  /** A handler that fails doesn't keep the others from running. */
  publish(type: EventType, payload?: unknown): void {
    // Goes through a copy, so handlers may subscribe or unsubscribe meanwhile; one removed before
    // its turn still gets this event.
    for (const { handler } of [...(subscriptions.get(type) ?? [])]) {
      try {
        handler(payload);
      } catch (error) {
        logger.error('An event handler failed', { eventType: type, error });
      }
    }
  }

  emit(type: EventType, payload?: unknown): void {
    this.publish(type, payload);
  }

  clear(): void {
    subscriptions.clear();
  }

  getSubscriptionCount(type: EventType): number {
    return subscriptions.get(type)?.size ?? 0;
  }
}

export const sharedEventBus = new SharedEventBus();
