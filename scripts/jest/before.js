// React Native and Expo put stand-ins without a network in the place of Node's own web interfaces.
// Tests talk to a real back end, so `after.js` puts Node's back.
const names = [
  'fetch',
  'Headers',
  'Request',
  'Response',
  'FormData',
  'Blob',
  'File',
  'URL',
  'URLSearchParams',
  'AbortController',
  'AbortSignal',
  'TextEncoder',
  'TextDecoder',
  'ReadableStream',
  'structuredClone',
];
global.nodeGlobals = Object.fromEntries(names.map((name) => [name, global[name]]));

// Libraries leave timers behind, the Firebase SDK for a minute and more. The process needn't wait for
// them; during a test Jest's own timer holds it.
for (const name of ['setTimeout', 'setInterval']) {
  const begin = global[name];
  const unheld = (...given) => begin(...given).unref();
  global[name] = Object.defineProperties(unheld, Object.getOwnPropertyDescriptors(begin));
}
