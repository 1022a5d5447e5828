/*
 * Puts an error text under `MovingTextInput` and passes it to `useAnnouncement`. The whole set of
 * props goes on to the field, which needs the same message for its border.
 */
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { MovingTextInput, type MovingTextInputProps } from './MovingTextInput';

/** The field with room for its error below, so that nothing moves when one comes. */
export function AnimatedInputText(input: MovingTextInputProps) {
  const { errorMessage } = input;
  useAnnouncement(errorMessage);
  return (
    <View style={styles.box}>
      <MovingTextInput {...input} />
      {!!errorMessage && <Subtitle4 style={styles.error}>{errorMessage}</Subtitle4>}
    </View>
  );
}

/**
 * The error is positioned absolutely and takes up 2 + 26 = 28 of the 32 points kept free below, so
 * it neither moves the field nor touches it.
 */
const styles = StyleSheet.create({
  box: { paddingBottom: 32 },
  error: { position: 'absolute', bottom: 2, height: 26, color: mainTheme.colors.error_2 },
});
