export function onReconnect(handler: () => void): () => void {
  addEventListener('online', handler);
  return () => removeEventListener('online', handler);
}
