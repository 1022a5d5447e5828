import { observable } from './observable';
import { optimisticSwitch } from './optimisticSwitch';

type Switch = ReturnType<typeof optimisticSwitch>;
type Sender = {
  send: (id: string, isOn: boolean) => Promise<unknown>;
  onFailure: (error: Error, id: string) => void;
  onSwitch?: (id: string, isOn: boolean) => void;
};

/**
 * The hearts of a list. Each that was tapped shows what was asked for until the server agrees, and
 * from then on follows what the server says.
 */
export function optimisticSwitches({ send, onFailure, onSwitch }: Sender) {
  const shown = observable<{ asked: Readonly<Record<string, boolean>> }>({ asked: {} });
  const switches = new Map<string, Switch>();
  let confirmed: ReadonlySet<string> = new Set();

  function show(id: string, one: Switch) {
    const { isOn, isSending } = one.state.get();
    const { [id]: _, ...others } = shown.get().asked;
    if (isSending || isOn !== confirmed.has(id)) {
      shown.set({ asked: { ...others, [id]: isOn } });
    } else {
      switches.delete(id);
      shown.set({ asked: others });
    }
  }

  function switchOf(id: string): Switch {
    const known = switches.get(id);
    if (known) return known;
    const one = optimisticSwitch(confirmed.has(id));
    one.state.subscribe(() => switches.get(id) === one && show(id, one));
    switches.set(id, one);
    return one;
  }

  function toggle(id: string) {
    const { set, state } = switchOf(id);
    return set(!state.get().isOn, {
      send: (isOn) => send(id, isOn),
      onFailure: (error) => onFailure(error, id),
      onSwitch: (isOn) => onSwitch?.(id, isOn),
    });
  }

  /** Which of them are on by what the server says now. */
  function confirm(ids: Iterable<string>) {
    const before = confirmed;
    confirmed = new Set(ids);
    for (const [id, one] of [...switches]) {
      // An answer that hasn't heard of the tap yet has nothing to say about it.
      if (before.has(id) !== confirmed.has(id)) one.confirm(confirmed.has(id));
      show(id, one);
    }
  }

  return { shown, toggle, confirm };
}
