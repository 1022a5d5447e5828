/** For what happens by itself: its failure is logged, and neither ends the process nor stops others. */
export function guarded(what: string, work: () => unknown): void {
  const report = (error: unknown) => console.error(`${what} was not handled:`, error);
  try {
    const result = work();
    if (result instanceof Promise) result.catch(report);
  } catch (error) {
    report(error);
  }
}
