import { StyleSheet } from 'react-native';

import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/** Why the last search or save failed; the button below tries again. */
export const FlowError = ({ message }: { message: string | null }) =>
  message ? (
    <Subtitle4 accessibilityRole="alert" style={styles.error}>
      {message}
    </Subtitle4>
  ) : null;

const styles = StyleSheet.create({
  error: { textAlign: 'center', color: mainTheme.colors.error },
});
