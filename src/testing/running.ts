/** Notes what goes on until it is stopped. Import it before what it is to follow. */
import { eventBus } from '#/app/events';

Error.stackTraceLimit = 30;
const mockRunning = new Map<object, string>();

/** By the module that began it. */
function mockBegin(kind: string) {
  const { stack = '' } = new Error();
  const [, module] = /\/src\/((?!testing\/|app\/events|core\/backend\/live).*?):/.exec(stack) ?? [];
  const one = {};
  mockRunning.set(one, `${kind} of ${module}`);
  return () => void mockRunning.delete(one);
}

jest.mock('firebase/firestore', () => {
  const real = jest.requireActual('firebase/firestore');
  const onSnapshot = (...asked: unknown[]) => {
    const [end, stop] = [mockBegin('listener'), real.onSnapshot(...asked)];
    return () => {
      end();
      stop();
    };
  };
  return { ...real, onSnapshot };
});

const { subscribe } = eventBus;
eventBus.subscribe = ((...asked: Parameters<typeof subscribe>) => {
  const [end, { unsubscribe }] = [mockBegin('subscription'), subscribe.apply(eventBus, asked)];
  return {
    unsubscribe() {
      end();
      unsubscribe();
    },
  };
}) as typeof subscribe;

export const running = (): string[] => [...mockRunning.values()].sort();
