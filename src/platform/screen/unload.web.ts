import type * as phone from './unload';

export const askBeforeUnload: typeof phone.askBeforeUnload = (mustAsk) => {
  const hold = (event: Event) => {
    if (mustAsk()) event.preventDefault();
  };
  addEventListener('beforeunload', hold);
  return () => removeEventListener('beforeunload', hold);
};
