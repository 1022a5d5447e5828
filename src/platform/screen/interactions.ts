/** React Native doesn't tell when a transition has ended; the app's own take no longer than this. */
const TRANSITION_MS = 350;

/** Runs the work once the running transition is over. The result cancels it. */
export function afterInteractions(work: () => void): () => void {
  const timer = setTimeout(work, TRANSITION_MS);
  return () => clearTimeout(timer);
}
