/*
 * Lays a dimmed sheet with a card of loading dots and `text` over its host, and passes the same
 * text to `useAnnouncement`. It has no touch handler: it shields its siblings by lying above them,
 * so render it inside the view that it should cover.
 */
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/** Dims its host and takes every touch while a banner is saved or deleted. */
export function BannerBusyLayer({ text }: { text: string }) {
  useAnnouncement(text);
  return (
    <View style={styles.layer}>
      <View style={styles.card}>
        <LoadingDots loading />
        <Title5>{text}</Title5>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  card: {
    minWidth: 160,
    alignItems: 'center',
    gap: 20,
    paddingTop: 32,
    paddingBottom: 20,
    paddingHorizontal: 28,
    borderRadius: 20,
    backgroundColor: mainTheme.colors.shade_1,
  },
});
