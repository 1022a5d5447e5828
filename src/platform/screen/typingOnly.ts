import { useLayoutEffect, useRef } from 'react';
import { Platform, type TextInputKeyPressEvent, type TextInputProps } from 'react-native';

/** What a phone reports so soon may still go by the text that the app has taken. Nobody types a word in this time. */
const LATE_MS = 300;

/**
 * What somebody has typed, when a phone reports a text for a field from which the app has just taken
 * another; undefined for a mere correction. Only an iPhone corrects so late, and it names the word that
 * it puts in as the key.
 */
function typingIn(text: string, taken: string, key?: string): string | undefined {
  const added = text.startsWith(taken) ? text.slice(taken.length) : '';
  if (added && (key === undefined || added.endsWith(key))) return added;
  return key === undefined || text.length <= 2 ? text : undefined;
}

type Handlers = Pick<
  TextInputProps,
  'value' | 'onChange' | 'onChangeText' | 'onKeyPress' | 'onSubmitEditing'
>;

/**
 * The handlers for a field that the app may empty. A phone hears of that a moment later: meanwhile an
 * iPhone corrects the last word, or somebody types on, and the old text would fill the field again.
 */
export function useTypingOnly({
  value,
  onChange,
  onChangeText,
  onKeyPress,
  onSubmitEditing,
}: Handlers): Handlers {
  const typed = useRef(value);
  const taken = useRef<{ text: string; at: number }>(undefined);
  const key = useRef('');
  const reportedAt = useRef<number>(undefined);

  useLayoutEffect(() => {
    if (value === typed.current) return;
    const isEmptied = value === '' && typed.current;
    taken.current = isEmptied ? { text: isEmptied, at: performance.now() } : undefined;
    typed.current = value;
  }, [value]);

  const submit = useRef(onSubmitEditing);
  useLayoutEffect(() => {
    submit.current = onSubmitEditing;
  }, [onSubmitEditing]);

  function change(text: string) {
    const at = reportedAt.current ?? performance.now();
    const late = taken.current && at - taken.current.at < LATE_MS ? taken.current.text : undefined;
    taken.current = undefined;
    let news: string | undefined = text;
    if (late !== undefined) {
      const mayCorrect = Platform.OS === 'ios' && !typed.current;
      news = typingIn(text, late, mayCorrect ? key.current : undefined);
      // The phone goes on in the old text until it has seen the field's own.
      if (news !== text) taken.current = { text: news ? late : text, at };
    }
    if (news === undefined) return;
    typed.current = news;
    onChangeText?.(news);
  }

  function press(event: TextInputKeyPressEvent) {
    key.current = event.nativeEvent.key;
    onKeyPress?.(event);
  }

  return {
    // Whoever asks Android for the keys gets between the keyboard and the field.
    onKeyPress: Platform.OS === 'ios' ? press : onKeyPress,
    onChange(event) {
      // Not when the app gets to it, which may be busy with what was handed in.
      reportedAt.current = event.timeStamp;
      onChange?.(event);
    },
    onChangeText: change,
    onSubmitEditing(event) {
      if (Platform.OS !== 'ios') return onSubmitEditing?.(event);
      // The same press may correct the last word, of which an iPhone tells right after.
      event.persist();
      setTimeout(() => submit.current?.(event));
    },
  };
}
