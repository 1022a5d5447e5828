const { format } = require('node:util');

// Tests are quiet, so that what does appear is read.
jest.mock('#/platform/logConsole', () => ({ showLog: jest.fn() }));
jest.mock('@firebase/logger', () => {
  const real = jest.requireActual('@firebase/logger');
  class Logger extends real.Logger {
    _logLevel = real.LogLevel.SILENT;
  }
  return { ...real, Logger };
});
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  // Answers come from a real back end, on a machine that may be busy.
  library.configure({ asyncUtilTimeout: 30_000 });
  // The library's own comes first and takes the components away.
  global.afterEach(() => {
    const { clock } = setInterval;
    // With the real time, a back end may go on.
    if (!clock) return;
    const { AppState } = require('react-native');
    const isOn = ({ value }) => value?.remove.mock?.calls.length === 0;
    const left = [
      ...Object.values(clock.timers ?? {}).filter(({ type }) => type === 'Interval'),
      // Where nothing has listened, this may be the first to ask for it.
      ...(AppState?.addEventListener.mock?.results ?? []).filter(isOn),
    ];
    if (left.length > 0) throw new Error('An interval or a listener outlives its component.');
  });
  return library;
});

const harmless = new RegExp(
  [
    // What libraries say of themselves, and where there is no phone.
    'deprecated',
    'animatedRef is not initialized',
    '^\\[react-native-gesture-handler\\] Some of the callbacks',
    // An answer of the back end may come between two steps of a test.
    'not wrapped in act',
  ].join('|'),
);

// A test that expects anything else on the console puts a spy there.
let unexpected;
for (const level of ['log', 'info', 'warn', 'error', 'debug']) {
  console[level] = function write(...words) {
    const text = format(...words);
    if (unexpected || harmless.test(text)) return;
    const { stackTraceLimit } = Error;
    Error.stackTraceLimit = 10;
    unexpected = new Error(`Tests are quiet, but this was on the console: ${text}`);
    Error.captureStackTrace(unexpected, write);
    Error.stackTraceLimit = stackTraceLimit;
  };
}
afterEach(() => {
  const error = unexpected;
  unexpected = undefined;
  if (error) throw error;
});
