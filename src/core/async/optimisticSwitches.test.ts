/*
 * Drives the hearts of a list against a back end whose answers the test gives by hand. Each test
 * first confirms what the live list holds, then taps, and reads `asked`, which keeps an entry only
 * while a heart is being sent or differs from the list.
 */
import { optimisticSwitches } from './optimisticSwitches';

/** A back end that answers when it is told to. */
function backEnd() {
  const calls: string[] = [];
  // Holds the latest call only, which is enough as a heart sends one change at a time.
  let end = { resolve: () => {}, reject: (_: Error) => {} };
  const hearts = optimisticSwitches({
    send: (id, isFollowed) => {
      calls.push(`${isFollowed ? 'follow' : 'unfollow'} ${id}`);
      return new Promise<void>((resolve, reject) => {
        end = { resolve, reject };
      });
    },
    onFailure: () => {},
  });
  // A timer runs after the pending promise callbacks, so the switch has dealt with the answer by
  // then.
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  return {
    ...hearts,
    calls,
    asked: () => hearts.shown.get().asked,
    answer() {
      end.resolve();
      return settled();
    },
    refuse() {
      end.reject(new Error('refused'));
      return settled();
    },
  };
}

test('a heart shows the tap at once and until the live list agrees', async () => {
  const { toggle, confirm, asked, answer } = backEnd();
  confirm([]);
  void toggle('ana');
  expect(asked()).toEqual({ ana: true });
  await answer();
  // The list brings another change first.
  confirm(['bo']);
  expect(asked()).toEqual({ ana: true });
  confirm(['bo', 'ana']);
  expect(asked()).toEqual({});
});

test('two quick taps send a follow and then an unfollow, one after the other', async () => {
  const { toggle, confirm, asked, answer, calls } = backEnd();
  confirm([]);
  void toggle('ana');
  void toggle('ana');
  expect(asked()).toEqual({ ana: false });
  expect(calls).toEqual(['follow ana']);
  await answer();
  // The second tap only changed the state; the loop of the first sends it once the follow is
  // answered.
  expect(calls).toEqual(['follow ana', 'unfollow ana']);
  await answer();
  expect(asked()).toEqual({});
});

test('a refused tap falls back to what the live list says by then', async () => {
  const { toggle, confirm, asked, refuse } = backEnd();
  confirm([]);
  void toggle('ana');
  await refuse();
  expect(asked()).toEqual({});

  void toggle('ana');
  // Followed from another phone meanwhile.
  confirm(['ana']);
  // The list has already turned the confirmed value on, so the refusal falls back to on, which
  // agrees with the list.
  await refuse();
  expect(asked()).toEqual({});
});
