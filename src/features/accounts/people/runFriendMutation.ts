import { eventBus } from '#/app/events';

/** Changes who follows whom, and then tells the screens that hold a copy of that. */
export async function runFriendMutation<Result>(
  mutation: () => Promise<Result>,
  { shouldPublishFriendsUpdated = true } = {},
): Promise<Result> {
  const result = await mutation();
  if (shouldPublishFriendsUpdated) eventBus.publishEventFriendsUpdated();
  return result;
}
