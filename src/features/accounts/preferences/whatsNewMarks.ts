/** What one run of the app remembers of a person, until the stored preferences have caught up. */
function marksOfPeople() {
  const people = new Set<string>();
  return {
    mark: (userId: string): void => void people.add(userId),
    has: (userId: string): boolean => people.has(userId),
    clear: (userId: string): void => void people.delete(userId),
  };
}

export const {
  mark: markWhatsNewEducationDismissedLocally,
  has: hasWhatsNewEducationDismissedLocally,
  clear: clearWhatsNewEducationDismissedLocally,
} = marksOfPeople();

export const {
  mark: markWhatsNewButtonSessionRecordedThisLaunch,
  has: hasRecordedWhatsNewButtonSessionThisLaunch,
  clear: clearWhatsNewButtonSessionRecordedThisLaunch,
} = marksOfPeople();
