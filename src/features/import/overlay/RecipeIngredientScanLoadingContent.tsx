/*
 * Shows a scanning strip, a progress bar and a changing label above a card with a fixed message.
 * One sequence drives it all: useScanSequence hands out the shared values for the strip and the
 * bar, and the phase that picks the label. Nothing here follows the real state of an import; the
 * caller only hears that the sequence is over. To play it again, the component has to be mounted
 * anew.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { type TextKey, useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Icon } from '#/ui/icon/Icon';
import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';
import { TavoPlateIcon } from '#/ui/plates/TavoPlateIcon';
import { Logo4, Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ScanningStrip } from './ScanningStrip';
import { ScanProgress } from './ScanProgress';
import { useScanSequence } from './useScanSequence';

const { colors } = mainTheme;

const WORDMARK = 'tavo';

type Props = {
  /** Called once, about two seconds after the first drawing. */
  onSequenceComplete?: () => void;
  /** What is said at the beginning, in the middle and at the end. */
  labelKeys?: readonly [TextKey, TextKey, TextKey];
  bottomTitleKey?: TextKey;
  bottomSubtitleKey?: TextKey;
};

/** A full screen that passes the time while the back end takes something on. */
export function RecipeIngredientScanLoadingContent({
  onSequenceComplete,
  labelKeys = [
    'RecipeIngredientScanLoadingScreen.ProgressBar.Processing',
    'RecipeIngredientScanLoadingScreen.ProgressBar.Scanning',
    'RecipeIngredientScanLoadingScreen.ProgressBar.Finishing',
  ],
  bottomTitleKey = 'RecipeIngredientScanLoadingScreen.BottomContainer.Title',
  bottomSubtitleKey = 'RecipeIngredientScanLoadingScreen.BottomContainer.Subtitle',
}: Props) {
  const { t } = useTranslation();
  // The wrapper gives the hook a function even when the caller passes none.
  const { cell, progress, breath, phase } = useScanSequence(() => onSequenceComplete?.());
  // The others follow too soon to be heard.
  useAnnouncement(t(labelKeys[0]));
  // The three labels are all mounted, and the phase, 0 to 2, says which one is visible. Their text
  // keys serve as React keys too, so the three must differ.
  return (
    <SafeAreaContainerView hasPaddingBottom>
      <StyledPadding height={46} />
      <View style={styles.header}>
        <View style={styles.plate}>
          <TavoPlateIcon scale={0.8} />
        </View>
        <Logo4 style={styles.logo}>{WORDMARK}</Logo4>
      </View>
      <StyledPadding height={150} />
      <ScanningStrip cell={cell} />
      <StyledPadding height={50} />
      <ScanProgress progress={progress} breath={breath} />
      <StyledPadding height={28} />
      <View>
        {labelKeys.map((key, index) => (
          <PhaseLabel key={key} text={t(key)} isShown={index === phase} />
        ))}
      </View>
      <View style={styles.card}>
        <Icon
          name="CheckInCircleColorable"
          size={28}
          color={colors.primary_1}
          fill={colors.primary_1}
        />
        <View style={styles.texts}>
          <Title5 accessibilityRole="header">{t(bottomTitleKey)}</Title5>
          <Subtitle4 style={styles.subtitle}>{t(bottomSubtitleKey)}</Subtitle4>
        </View>
      </View>
    </SafeAreaContainerView>
  );
}

/**
 * Used for coming and going alike, so one label fades out while the next fades in.
 */
const FADE = { duration: 200, easing: Easing.out(Easing.quad) };

/**
 * The label stays mounted when hidden, or it would vanish without fading. Until its turn comes it
 * is hidden from screen readers, which would otherwise find three texts in one place.
 */
function PhaseLabel({ text, isShown }: { text: string; isShown: boolean }) {
  // The timing starts from the present opacity, so a change in the middle of a fade doesn't jump.
  const fading = useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : 0, FADE) }));
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.label, fading]}>
      <Title5 style={styles.centred}>{text}</Title5>
    </Animated.View>
  );
}

/**
 * The labels are out of the flow and give their container no height, so a longer text moves
 * nothing below it. The automatic margin pushes the card to the bottom, and its texts take the
 * width beside the icon, so that long ones wrap.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  plate: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  logo: { color: colors.primary_1 },
  // All in the same place.
  label: { position: 'absolute', insetInline: 24 },
  centred: { textAlign: 'center' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 'auto',
    marginHorizontal: 24,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.shade_6,
  },
  texts: { flex: 1 },
  subtitle: { color: colors.neutral_7 },
});
