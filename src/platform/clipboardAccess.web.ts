let hasAsked = false;

/** A browser asks the person. Once is enough, whatever they answer. */
export async function mayReadClipboard(): Promise<boolean> {
  const access = await navigator.permissions
    ?.query({ name: 'clipboard-read' as PermissionName })
    .catch(() => null);
  if (access?.state === 'granted') return true;
  if (access?.state === 'denied' || hasAsked) return false;
  hasAsked = true;
  return true;
}
