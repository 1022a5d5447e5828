type StoreReview = {
  isAvailableAsync: () => Promise<boolean>;
  requestReview: () => Promise<void>;
};

// Loaded when first asked, so that the start doesn't pay for it.
const load = async () => require('expo-store-review') as StoreReview;

/** Whether the store would ask for a rating inside the app. It may still decide to stay silent. */
export async function canRequestReview(): Promise<boolean> {
  return (await load()).isAvailableAsync();
}

export async function requestReview(): Promise<void> {
  await (await load()).requestReview();
}
