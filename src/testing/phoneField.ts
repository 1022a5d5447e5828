import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/**
 * Stands in for the native half of a text field. It goes by a text of its own and tells the app of each
 * change. The app's text reaches it only a moment later: `catchUp`.
 *
 * An iPhone names what is put in, a corrected word too, as the key, and then tells of the whole text
 * (`RCTBackedTextInputDelegateAdapter.mm`); Android the other way round (`ReactEditTextInputConnectionWrapper.kt`).
 */
export function phoneField(label: string) {
  const field = () => screen.getAllByLabelText(label).at(-1) as ReactTestInstance;
  let shown: string = field().props.value;

  function put(key: string, text: string) {
    shown = text;
    const press = () => fireEvent(field(), 'keyPress', { nativeEvent: { key } });
    if (Platform.OS === 'ios') press();
    fireEvent(field(), 'change', { nativeEvent: { text }, timeStamp: performance.now() });
    fireEvent.changeText(field(), text);
    if (Platform.OS !== 'ios') press();
  }
  return {
    value: () => field().props.value as string,
    fire: (event: string) => fireEvent(field(), event, { persist() {} }),
    catchUp() {
      shown = field().props.value;
    },
    /** Letters that come one by one, or a word at once, as from a swipe or the clipboard. */
    type(...keys: string[]) {
      for (const key of keys) put(key, shown + key);
    },
    /** Puts another word in the place of the last. */
    correct: (word: string) => put(word, shown.replace(/\S*$/, word)),
  };
}
