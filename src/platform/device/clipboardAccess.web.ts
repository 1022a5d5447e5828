import { readClipboard } from './clipboard';

let hasAsked = false;

/** A browser asks the person. Once is enough, whatever they answer. */
async function mayReadClipboard(): Promise<boolean> {
  // Without the focus it refuses, and the one question would be lost.
  if (!document.hasFocus()) return false;
  const access = await navigator.permissions
    ?.query({ name: 'clipboard-read' as PermissionName })
    .catch(() => null);
  if (access?.state === 'granted') return true;
  if (access?.state === 'denied' || hasAsked) return false;
  hasAsked = true;
  return true;
}

export const lookAtClipboard = async (): Promise<string> =>
  (await mayReadClipboard()) ? readClipboard() : '';

/** A page stays visible beside other windows, so its focus has to tell. */
export function onReturnFromOtherApp(handler: () => void): () => void {
  addEventListener('focus', handler);
  return () => removeEventListener('focus', handler);
}
