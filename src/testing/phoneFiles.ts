// The files of a phone, as expo-file-system's native half treats them. A test takes this in its place:
// `jest.mock('expo-file-system', () => jest.requireActual('#/testing/phoneFiles'))`.

const TYPES: Record<string, string> = { heic: 'image/heic', jpg: 'image/jpeg', png: 'image/png' };

/** By their addresses. */
export const onPhone = new Map<string, Uint8Array<ArrayBuffer>>();

class Place {
  readonly uri: string;
  constructor(...parts: (string | Place)[]) {
    this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
  }
  get name() {
    return this.uri.slice(this.uri.lastIndexOf('/') + 1);
  }
}

export class Directory extends Place {
  list = () =>
    [...onPhone.keys()].filter((uri) => uri.startsWith(`${this.uri}/`)).map((uri) => new File(uri));
}

export class File extends Place {
  get exists() {
    return onPhone.has(this.uri);
  }
  get type() {
    return TYPES[this.uri.split('.').at(-1) ?? ''] ?? null;
  }
  async bytes() {
    const bytes = onPhone.get(this.uri);
    if (!bytes) throw new Error('The file does not exist');
    return bytes.slice();
  }
  base64 = async () => Buffer.from(await this.bytes()).toString('base64');
  write(bytes: Uint8Array<ArrayBuffer>) {
    onPhone.set(this.uri, bytes.slice());
  }
  delete() {
    if (!onPhone.delete(this.uri)) throw new Error('path does not exist');
  }
  async upload(url: string, { headers }: { headers: Record<string, string> }) {
    const answer = await fetch(url, { method: 'POST', headers, body: await this.bytes() });
    return { status: answer.status, body: await answer.text() };
  }
}

export const Paths = {
  cache: new Directory('file:///phone/Library/Caches'),
  document: new Directory('file:///phone/Documents'),
};
