import { observable } from '#/core/async/observable';
import { optimisticSwitch } from '#/core/async/optimisticSwitch';
import type { Creator } from '#/core/creators/records';

type Heart = ReturnType<typeof optimisticSwitch>;
type Options = {
  write: (creatorId: string, isFollowed: boolean) => Promise<unknown>;
  onFailure: (error: Error) => void;
};

/**
 * The hearts that were tapped. Each shows what was asked for until the live list agrees, and from
 * then on follows that list.
 */
export function creatorHearts({ write, onFailure }: Options) {
  const shown = observable<{ asked: Record<string, boolean> }>({ asked: {} });
  const hearts = new Map<string, Heart>();
  let followed: ReadonlySet<string> = new Set();

  function show(id: string, heart: Heart) {
    const { isOn, isSending } = heart.state.get();
    const { [id]: _, ...others } = shown.get().asked;
    if (isSending || isOn !== followed.has(id)) {
      shown.set({ asked: { ...others, [id]: isOn } });
    } else {
      hearts.delete(id);
      shown.set({ asked: others });
    }
  }

  function heartOf(id: string): Heart {
    const known = hearts.get(id);
    if (known) return known;
    const heart = optimisticSwitch(followed.has(id));
    heart.state.subscribe(() => hearts.get(id) === heart && show(id, heart));
    hearts.set(id, heart);
    return heart;
  }

  function toggle(id: string) {
    const { set, state } = heartOf(id);
    return set(!state.get().isOn, { send: (isOn) => write(id, isOn), onFailure });
  }

  /** What the live list says now. */
  function confirm(creators: readonly Creator[]) {
    const before = followed;
    followed = new Set(creators.map(({ uid }) => uid));
    for (const [id, heart] of [...hearts]) {
      // A list that hasn't heard of the tap yet has nothing to say about it.
      if (before.has(id) !== followed.has(id)) heart.confirm(followed.has(id));
      show(id, heart);
    }
  }

  return { shown, toggle, confirm };
}
