/*
 * A full-width gradient button on a strip of its own, which gives a haptic tick with each press
 * before it tells the caller. It has no disabled or loading state, so every press goes through.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { triggerHaptic } from '#/platform/device/haptics';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, gradients } = mainTheme;

export function TeaserButton({ text, onPress }: { text: string; onPress: () => void }) {
  // The tick comes first, so it does not depend on what the caller does next, such as leaving the
  // page.
  function press() {
    triggerHaptic();
    onPress();
  }
  return (
    <View style={styles.strip}>
      <ScaleButton accessibilityLabel={text} containerStyle={styles.place} onPress={press}>
        <LinearGradient
          colors={gradients.primary}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.pill}
        >
          <Title5 style={styles.label}>{text}</Title5>
        </LinearGradient>
      </ScaleButton>
    </View>
  );
}

/**
 * The radius of 28 is half the minimum height of 56, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  strip: { paddingTop: 16, paddingHorizontal: 18, backgroundColor: colors.shade_1 },
  place: { width: '100%' },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    minHeight: 56,
    paddingVertical: 4,
    paddingHorizontal: 20,
    borderRadius: 28,
    overflow: 'hidden',
  },
  label: { color: colors.shade_1, textAlign: 'center' },
});
