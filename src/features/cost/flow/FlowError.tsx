import { StyleSheet } from 'react-native';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/** Why the last search or save failed; the button below tries again. */
export function FlowError({ message }: { message: string | null }) {
  useAnnouncement(message);
  return message ? <Subtitle4 style={styles.error}>{message}</Subtitle4> : null;
}

const styles = StyleSheet.create({
  error: { textAlign: 'center', color: mainTheme.colors.error },
});
