import { store } from '../store/store';

/** Taken where work begins: whoever has signed in by the time that it fails isn't told. */
export function toThisPerson<Told extends unknown[]>(tell: (...told: Told) => void) {
  const signedIn = () => store.getState().profileAPI.currentUserId;
  const before = signedIn();
  return (...told: Told) => {
    if (!before || signedIn() === before) tell(...told);
  };
}
