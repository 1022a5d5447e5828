/** Has the person asked before the app is closed or loaded again. Only a browser can. */
export function askBeforeUnload(_mustAsk: () => boolean): () => void {
  return () => {};
}
