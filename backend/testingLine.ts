import { connect, createServer, type Socket } from 'node:net';
import { Transform } from 'node:stream';

/** A line to a port of this machine. While it is cut, nothing passes, and nobody is told. */
export async function lineTo(port: number) {
  const sockets = new Set<Socket>();
  const joins = new Map<Socket, () => void>();
  let isCut = false;
  let refusals = 0;
  let delayMs = 0;
  const late = () =>
    new Transform({
      transform(chunk, _, done) {
        setTimeout(() => this.push(chunk), delayMs);
        done();
      },
      flush: (done) => void setTimeout(done, delayMs),
    });
  const server = createServer((near) => {
    const far = connect(port, '127.0.0.1');
    if (refusals > 0) {
      refusals -= 1;
      near.destroy();
    }
    for (const socket of [near, far]) {
      sockets.add(socket);
      socket.on('error', () => {});
      socket.on('close', () => {
        sockets.delete(socket);
        joins.delete(near);
        near.destroy();
        far.destroy();
      });
    }
    const join = () => void near.pipe(late()).pipe(far).pipe(late()).pipe(near);
    joins.set(near, join);
    if (!isCut) join();
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    port: (server.address() as { port: number }).port,
    /** Waits until the app no longer counts on the last answer. */
    async cut() {
      isCut = true;
      for (const socket of sockets) socket.unpipe();
      await new Promise((resolve) => setTimeout(resolve, 100));
    },
    /**
     * What was in use before stays dead, as after a change from one network to another. Node also connects
     * in advance, which no phone does: what has carried nothing yet counts as new.
     */
    mend() {
      if (isCut) for (const [near, join] of joins) if (near.bytesRead === 0) join();
      isCut = false;
    },
    /** Everything breaks off, and so do the next few attempts to connect. */
    breakOff(times: number) {
      refusals = times;
      for (const socket of sockets) socket.destroy();
    },
    /** From now on an answer comes so much later. */
    slowDown(ms: number) {
      delayMs = ms / 2;
    },
    close() {
      server.close();
      for (const socket of sockets) socket.destroy();
    },
  };
}
