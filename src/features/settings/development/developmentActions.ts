import { trackEventCustomerIO } from '#/analytics/marketing';
import { analyticsService } from '#/analytics/track';
import { clearFirstRecipeSavedCelebrationShown } from '#/features/import';
import { createLogger } from '#/platform/logger';
import { showAlert } from '#/platform/screen/alert';

import type { Action } from './ActionRow';

const logger = createLogger({ screen: 'Development' });

type Screen = {
  uid: string | undefined;
  /** Makes the next drawing of the screen fail. */
  breakScreen: () => void;
};

export const developmentActions = ({
  uid,
  breakScreen,
}: Screen): { title: string; actions: Action[] }[] => [
  {
    title: 'Analytics',
    actions: [
      {
        label: 'Test PostHog',
        colour: '#1DB954',
        onPress() {
          analyticsService.track('test_posthog');
          showAlert({
            title: 'PostHog Event Sent',
            message: 'Tracked "test_posthog". Check your PostHog dashboard.',
          });
        },
      },
      {
        label: 'Test CustomerIO',
        colour: '#5C6BC0',
        onPress() {
          trackEventCustomerIO('test_customerio', { test: 'test' }).catch(() => {});
          showAlert({
            title: 'CustomerIO Event Sent',
            message: 'Tracked "test_customerio". Check your CustomerIO dashboard.',
          });
        },
      },
    ],
  },
  {
    title: 'Errors',
    actions: [
      {
        label: 'Trigger Handled Error',
        description: 'Logged to Sentry only — no crash',
        colour: '#FF9800',
        onPress() {
          const error = new Error('Test handled error - Event Handler');
          logger.error(error.message, {
            error,
            context: 'test_error_component',
            errorType: 'handled',
          });
          showAlert({
            title: 'Handled Error Sent',
            message: 'Error logged to Sentry. Check your Sentry dashboard.',
          });
        },
      },
      {
        label: 'Trigger Error Boundary',
        description: 'Causes a render crash — shows fallback UI',
        colour: '#D32F2F',
        onPress: breakScreen,
      },
    ],
  },
  {
    title: 'States',
    actions: [
      {
        label: 'Reset 1st Recipe Celebration',
        description: 'Clears the shown flag so it re-triggers',
        colour: '#1565C0',
        async onPress() {
          if (!uid) {
            showAlert({ title: 'Not logged in', message: 'No user session found.' });
            return;
          }
          await clearFirstRecipeSavedCelebrationShown(uid);
          showAlert({
            title: 'State Reset',
            message: 'First recipe celebration will re-trigger on next import.',
          });
        },
      },
    ],
  },
];
