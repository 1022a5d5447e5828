import { withPatience } from '../backend/withPatience';
import { observable } from './observable';
import { toError } from './toError';
import { toThisPerson } from './toThisPerson';

export type SwitchSender = {
  /** Tells the server; rejects when it refuses. */
  send: (isOn: boolean) => Promise<unknown>;
  onFailure: (error: Error) => void;
  /** What a tap or its refusal has switched on screen, for a number that stands beside. */
  onSwitch?: (isOn: boolean) => void;
};

/** Shows a tap at once and tells the server one change at a time, until it has the last one. */
export function optimisticSwitch(confirmed: boolean) {
  const state = observable({ isOn: confirmed, isSending: false });

  async function set(isOn: boolean, { send, onFailure, onSwitch }: SwitchSender) {
    const { isSending: wasSending } = state.get();
    function show(next: boolean, isSending: boolean) {
      const isSwitched = next !== state.get().isOn;
      state.set({ isOn: next, isSending });
      if (isSwitched) onSwitch?.(next);
    }
    show(isOn, true);
    if (wasSending) return;
    const tell = toThisPerson(onFailure);

    for (let sent = confirmed; sent !== state.get().isOn; ) {
      sent = state.get().isOn;
      try {
        await withPatience(send(sent));
        confirmed = sent;
      } catch (error) {
        // Whoever has tapped back meanwhile has what they want, and needn't hear of it.
        if (state.get().isOn !== confirmed) tell(toError(error));
        break;
      }
    }
    show(confirmed, false);
  }

  /** What the server says by itself. It doesn't overrule a tap that is still on its way. */
  function confirm(isOn: boolean) {
    confirmed = isOn;
    if (!state.get().isSending) state.set({ isOn });
  }

  return { state, set, confirm };
}
