import { eventBus } from '#/app/events';
import { runFriendMutation } from './runFriendMutation';

const refused = async () => ({ ok: false });
const failing = () => Promise.reject(new Error('No connection'));

test.each([
  ['an answer is told, even a refusal', refused, undefined, ['ended', 'told', { ok: false }]],
  [
    'unless asked not to',
    refused,
    { shouldPublishFriendsUpdated: false },
    ['ended', { ok: false }],
  ],
  ['a failure reaches the caller alone', failing, undefined, ['ended', 'No connection']],
])('%s', async (_, mutation, options, expected) => {
  const story: unknown[] = [];
  const stop = eventBus.subscribeToEventFriendsUpdated(() => story.push('told'));
  const noted = () => mutation().finally(() => story.push('ended'));
  story.push(await runFriendMutation(noted, options).catch((error) => error.message));
  stop();
  expect(story).toEqual(expected);
});
