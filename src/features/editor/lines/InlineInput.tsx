import type { ReactNode, Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { submitsOnReturn } from '#/platform/screen/returnKey';
import { TextInputSubtitle3 } from '#/ui/text';
import { growing } from '#/ui/text/inputLook';

import { useTyping } from '../form/typing';
import { lineStyles } from './lineStyles';

type Props = {
  ref?: Ref<TextInput>;
  /** The row's text; without it the field adds rows, and is empty again after each. */
  text?: string;
  label: string;
  isMultiline?: boolean;
  hasLine?: boolean;
  /** Gets text that is trimmed and never empty. */
  onCommit: (text: string) => void;
  /** Stands before the field. */
  children?: ReactNode;
};

export function InlineInput({
  ref,
  text,
  label,
  isMultiline,
  hasLine = true,
  onCommit,
  children,
}: Props) {
  const isEditor = text !== undefined;
  const { value, onChangeText, commit } = useTyping(text ?? '', (typed) => {
    if (typed.trim()) onCommit(typed.trim());
    return '';
  });

  function end() {
    // An editor in which nothing was typed closes too.
    if (isEditor && value === text) onCommit(text);
    commit();
  }

  return (
    <View style={[lineStyles.line, !hasLine && styles.bare]}>
      {children}
      <TextInputSubtitle3
        {...submitsOnReturn(end)}
        ref={ref}
        accessibilityLabel={label}
        placeholder={isEditor ? text : label}
        autoFocus={isEditor}
        multiline={isMultiline}
        value={value}
        onChangeText={onChangeText}
        onBlur={end}
        style={[lineStyles.text, isMultiline && growing]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bare: { borderBottomWidth: 0 } });
