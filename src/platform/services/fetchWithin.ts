/** The same answer, with nothing left to wait for. */
export const readWhole = async (answer: Response) =>
  new Response((await answer.text()) || null, answer);

/**
 * The answer as `read` takes it. The time is for all of it: when the connection drops after the head,
 * an iPhone waits for the rest for ever, also after an abort (https://github.com/expo/expo/issues/48124).
 */
export async function fetchWithin<Result>(
  ms: number,
  address: string,
  read: (answer: Response) => Promise<Result>,
  options?: RequestInit,
): Promise<Result> {
  const request = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      request.abort();
      reject(new Error('The request timed out.'));
    }, ms);
  });
  try {
    return await Promise.race([
      fetch(address, { ...options, signal: request.signal }).then(read),
      end,
    ]);
  } finally {
    clearTimeout(timer);
  }
}
