/*
 * A dark layer with moving dots and a text that is also announced, plus a percentage while a photo
 * is going up.
 */
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = { text: string; uploadProgress: number | null };

/** Dims its host and takes every touch while a plate is being saved or deleted. */
export function PlateBusyLayer({ text, uploadProgress }: Props) {
  useAnnouncement(text);
  // Null comes from work without an upload, such as a deletion, and shows no number. Neither do 0
  // and 100, where only the dots and the text remain; 42.4 appears as "42%".
  const isUnderWay = uploadProgress !== null && uploadProgress > 0 && uploadProgress < 100;
  const percent = `${Math.round(uploadProgress ?? 0)}%`;
  return (
    <View style={styles.layer}>
      <LoadingDots loading color={colors.shade_1} />
      <Title5 style={styles.text}>{text}</Title5>
      {isUnderWay && <Title5 style={styles.text}>{percent}</Title5>}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  text: { color: colors.shade_1 },
});
