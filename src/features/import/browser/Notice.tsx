import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Icon } from '#/ui/icon/Icon';
import { Body3, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/** Stands where a page can't be shown. */
export function Notice({ title, text }: { title: string; text: string }) {
  useAnnouncement(`${title}\n${text}`);
  return (
    <View style={styles.panel}>
      <Icon name="Camera" size={48} />
      <Title3 style={styles.text}>{title}</Title3>
      <Body3 style={styles.text}>{text}</Body3>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: mainTheme.colors.shade_1,
  },
  text: { textAlign: 'center' },
});
