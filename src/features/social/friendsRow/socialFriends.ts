export const SOCIAL_FRIENDS_ROW_MAX = 10;

/** The first people of the list, without the viewer. */
export const getSocialFriendsForViewer = <Person extends { uid: string }>(
  viewerUid: string | undefined,
  people: readonly Person[],
): Person[] =>
  viewerUid ? people.filter(({ uid }) => uid !== viewerUid).slice(0, SOCIAL_FRIENDS_ROW_MAX) : [];
