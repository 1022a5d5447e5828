import { randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { readBody, tooLarge } from '../server/bodies';
import { describeFailure, invalid } from './errors';
import { mostBytes, readMessage } from './messages';

/** One side of a conversation with the SDK. */
export type Stream = {
  receive(message: object): void;
  close(): void;
};
type Send = (message: object) => void;
export type OpenStream = (
  kind: string,
  database: string,
  authorization: string | undefined,
  send: Send,
) => Stream;

/** How long a client may be away before its session is dropped; it then opens a new one. */
const patienceMs = 60_000;
/** The SDK takes a back channel that is silent for 45 s for broken. */
const keepAliveMs = 25_000;

const framed = (content: unknown) => {
  const text = JSON.stringify(content);
  return `${text.length}\n${text}`;
};

/**
 * A conversation over plain requests: the client posts its messages, and collects the answers with
 * requests that wait until there is something to say.
 */
class Channel {
  readonly id = randomBytes(12).toString('base64url');
  private stream: Stream | undefined;
  /** What the client has not confirmed yet, by number. */
  private unconfirmed: [number, unknown][] = [];
  private lastNumber = 0;
  private received = 0;
  /** The request on which the client waits for news. */
  private waiting: ServerResponse | undefined;
  private flushing = false;
  private expiry: NodeJS.Timeout | undefined;
  /** Throws when the sign-in with which the client came has ended. */
  private checkSignIn: (() => void) | undefined;
  private readonly keepAlive = setInterval(() => this.push(['noop']), keepAliveMs).unref();

  constructor(
    private readonly kind: string,
    private readonly onClose: (channel: Channel) => void,
  ) {
    this.expire();
  }

  open(openStream: (send: Send) => Stream, checkSignIn: (() => void) | undefined): void {
    try {
      this.stream = openStream((message) => this.push([message]));
      this.checkSignIn = checkSignIn;
    } catch (error) {
      this.refuse(error);
    }
  }

  /** Messages that arrive again, because an answer was lost on the way, count once. */
  receive(form: Map<string, string>): void {
    const first = Number(form.get('ofs') ?? this.received);
    const count = Math.min(Number(form.get('count') ?? 0), form.size);
    for (let i = Math.max(0, this.received - first); i < count; i++) {
      this.received = first + i + 1;
      const message = form.get(`req${i}___data__`);
      this.endWithSignIn();
      try {
        if (message) this.stream?.receive(readMessage(this.kind, message));
      } catch (error) {
        this.refuse(error);
      }
    }
  }

  /**
   * The SDK takes a status for a lost connection and would send the same again without end. On this
   * message it gives up its oldest write and sends the later ones on a new channel.
   */
  refuse(error: unknown): void {
    this.push([{ error: describeFailure(error) }]);
    this.stream?.close();
    this.stream = undefined;
  }

  /** Whoever is signed out hears nothing more, not even what already waits for them. */
  private endWithSignIn(): void {
    try {
      this.checkSignIn?.();
    } catch (error) {
      this.checkSignIn = undefined;
      this.unconfirmed = [];
      this.refuse(error);
    }
  }

  get isSignedIn(): boolean {
    return this.checkSignIn !== undefined;
  }

  get status(): number[] {
    return [this.waiting ? 1 : 0, this.lastNumber, 0];
  }

  /** `confirmed` is the last number that the client has. */
  wait(response: ServerResponse, confirmed: number): void {
    this.hangUp();
    clearTimeout(this.expiry);
    this.unconfirmed = this.unconfirmed.filter(([number]) => number > confirmed);
    this.waiting = response;
    response.flushHeaders();
    response.on('close', () => {
      if (this.waiting === response) this.hangUp();
    });
    this.flush();
  }

  close(): void {
    this.hangUp();
    clearTimeout(this.expiry);
    clearInterval(this.keepAlive);
    this.stream?.close();
    this.onClose(this);
  }

  private hangUp(): void {
    const response = this.waiting;
    this.waiting = undefined;
    response?.end();
    this.expire();
  }

  private expire(): void {
    clearTimeout(this.expiry);
    this.expiry = setTimeout(() => this.close(), patienceMs).unref();
  }

  private push(content: unknown): void {
    this.unconfirmed.push([++this.lastNumber, content]);
    if (this.flushing) return;
    // Everything that one change has to say goes out together.
    this.flushing = true;
    queueMicrotask(() => {
      this.flushing = false;
      this.flush();
    });
  }

  private flush(): void {
    if (!this.waiting || !this.unconfirmed.length) return;
    this.endWithSignIn();
    this.waiting.write(framed(this.unconfirmed));
    this.hangUp();
  }
}

export class Channels {
  private readonly channels = new Map<string, Channel>();

  constructor(
    private readonly openStream: OpenStream,
    private readonly checkSignIn: (authorization: string) => void,
  ) {}

  async handle(
    kind: string,
    query: URLSearchParams,
    request: IncomingMessage,
    response: ServerResponse,
  ): Promise<void> {
    response.setHeader('Content-Type', 'text/plain; charset=utf-8');
    response.setHeader('Cache-Control', 'no-cache');
    const id = query.get('SID');
    const channel = id ? this.channels.get(id) : this.create(kind);
    if (!channel) {
      response.writeHead(400).end('Unknown SID');
    } else if (query.get('TYPE') === 'terminate') {
      channel.close();
      response.end();
    } else if (query.get('RID') === 'rpc') {
      channel.wait(response, Number(query.get('AID')));
    } else {
      const limit = mostBytes(channel.isSignedIn);
      const body = await readBody(request, limit);
      const form = new Map(new URLSearchParams(body?.toString()));
      if (id) {
        response.end(framed(channel.status));
      } else {
        response.setHeader('X-HTTP-Session-Id', channel.id);
        response.end(framed([[0, ['c', channel.id, '', 8, 12, 30_000]]]));
        const authorization = form.get('headers')?.match(/^authorization:\s*(.+?)\r?$/im)?.[1];
        const database = query.get('database') ?? '';
        channel.open(
          (send) => this.openStream(kind, database, authorization, send),
          authorization === undefined ? undefined : () => this.checkSignIn(authorization),
        );
      }
      if (body) channel.receive(form);
      else channel.refuse(invalid(tooLarge(limit)));
    }
  }

  close(): void {
    for (const channel of [...this.channels.values()]) channel.close();
  }

  private create(kind: string): Channel {
    const channel = new Channel(kind, ({ id }) => this.channels.delete(id));
    this.channels.set(channel.id, channel);
    return channel;
  }
}
