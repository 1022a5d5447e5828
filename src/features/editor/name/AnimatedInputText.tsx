import { StyleSheet, View } from 'react-native';

import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { MovingTextInput, type MovingTextInputProps } from './MovingTextInput';

/** The field with room for its error below, so that nothing moves when one comes. */
export const AnimatedInputText = (input: MovingTextInputProps) => (
  <View style={styles.box}>
    <MovingTextInput {...input} />
    {!!input.errorMessage && (
      <Subtitle4 accessibilityRole="alert" style={styles.error}>
        {input.errorMessage}
      </Subtitle4>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { paddingBottom: 32 },
  error: { position: 'absolute', bottom: 2, height: 26, color: mainTheme.colors.error_2 },
});
