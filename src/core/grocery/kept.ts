const PATIENCE_MS = 1500;

/** Undefined while the work is still on its way. */
export function waitBriefly<Result>(work: Promise<Result>): Promise<Result | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, PATIENCE_MS, undefined);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/**
 * For a change of groceries. The list shows it at once, and the device keeps it until the server has
 * it, so nobody waits for that in a shop without reception. Rejects when it is refused by then; a
 * later refusal goes to `onLateFailure`.
 */
export async function untilKept(
  change: Promise<unknown>,
  onLateFailure: (error: unknown) => void,
): Promise<void> {
  let isLate = false;
  const watched = change.catch((error) => {
    if (!isLate) throw error;
    onLateFailure(error);
  });
  await waitBriefly(watched);
  isLate = true;
}
