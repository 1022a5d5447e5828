import type { IncomingMessage } from 'node:http';

export const KIB = 1024;
export const MIB = 1024 * KIB;

/** The whole body, or undefined when it is longer than the limit: then none of it is kept. */
export async function readBody(
  request: IncomingMessage,
  limit: number,
): Promise<Buffer | undefined> {
  const chunks: Buffer[] = [];
  let size = 0;
  // Read to the end all the same: a client that is cut off while it sends never sees the answer.
  for await (const chunk of request) {
    size += chunk.length;
    if (size <= limit) chunks.push(chunk);
    else chunks.length = 0;
  }
  return size <= limit ? Buffer.concat(chunks) : undefined;
}

export const tooLarge = (limit: number) =>
  `The request is larger than ${limit < MIB ? `${limit / KIB} KiB` : `${limit / MIB} MiB`}.`;
