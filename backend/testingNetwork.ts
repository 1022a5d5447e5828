/** Gives tests a network that reaches the back end: Expo replaces Node's by one that needs a phone. */
const { originalfetch } = globalThis as { originalfetch?: typeof fetch };
if (originalfetch) {
  globalThis.fetch = originalfetch;
  const { XMLHttpRequest } = globalThis;
  // The one for tests cannot send blobs, which is how the Firebase SDK uploads files.
  globalThis.XMLHttpRequest = class extends XMLHttpRequest {
    override send(body?: XMLHttpRequestBodyInit | null) {
      if (!(body instanceof Blob)) return super.send(body);
      void body.arrayBuffer().then((bytes) => super.send(bytes));
    }
  };
}
