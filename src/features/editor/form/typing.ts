import { createContext, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';

/** The fields whose text enters the record only when their editing ends. */
export function openFields() {
  const commits = new Set<() => void>();
  return {
    add(commit: () => void) {
      commits.add(commit);
      return () => void commits.delete(commit);
    },
    /** Afterwards the record holds everything that stands on the screen. */
    endEditing() {
      for (const commit of [...commits]) commit();
    },
  };
}

export const OpenFieldsContext = createContext(openFields());

/**
 * A field that keeps its keystrokes to itself, so that typing redraws nothing else. `onCommit` gets
 * the text when editing ends, and answers with what the field shows from then on.
 */
export function useTyping(initial: string, onCommit: (text: string) => string) {
  const [value, setValue] = useState(initial);
  // Return and the loss of the focus come together, and must give one commit.
  const uncommitted = useRef<string>(undefined);

  function commit() {
    const text = uncommitted.current;
    uncommitted.current = undefined;
    if (text !== undefined) setValue(onCommit(text));
  }

  function onChangeText(text: string) {
    uncommitted.current = text;
    setValue(text);
  }

  const fields = useContext(OpenFieldsContext);
  const commitOnRequest = useEffectEvent(commit);
  useEffect(() => fields.add(() => commitOnRequest()), [fields]);

  return { value, onChangeText, commit };
}
