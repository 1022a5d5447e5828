/*
 * Draws a divider and, below it, one wide button in a gradient or a solid look. Both looks share
 * the same `press`, so the haptic and the page's callback go together. Whether a press counts
 * while the action is off or busy is left to the two button components.
 */
import { StyleSheet, View } from 'react-native';

import { triggerHaptic } from '#/platform/device/haptics';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { StyledPadding } from '#/ui/layout';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  text: string;
  isGradientButton?: boolean;
  isEnabled?: boolean;
  isLoading?: boolean;
  onPress: () => void;
  /** Of the solid button. */
  backgroundColor?: string;
  /** Of the gradient button; the solid one is always round. */
  buttonBorderRadius?: number;
};

/** A page's main action, at its lower edge. */
export function BottomButton({
  text,
  isGradientButton = false,
  isEnabled = true,
  isLoading = false,
  onPress,
  backgroundColor,
  buttonBorderRadius,
}: Props) {
  // Checks neither `isEnabled` nor `isLoading`. It relies on the buttons not calling it in those
  // states, or the phone would shake for nothing.
  function press() {
    triggerHaptic();
    onPress();
  }
  // For the solid look a given `backgroundColor` wins even when the button is off. Without one, an
  // inactive button turns `shade_4` and an active one keeps the colour of `SolidButton`.
  return (
    <View style={styles.bar}>
      <View style={styles.divider} />
      <StyledPadding height={16} />
      <View style={styles.button}>
        {isGradientButton ? (
          <LinearGradientActionButton
            text={text}
            isActive={isEnabled}
            isLoading={isLoading}
            borderRadius={buttonBorderRadius}
            onPress={press}
          />
        ) : (
          <SolidButton
            text={text}
            type="big"
            disabled={!isEnabled}
            isLoading={isLoading}
            backgroundColor={backgroundColor ?? (isEnabled ? undefined : colors.shade_4)}
            borderRadius={999}
            onPress={press}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.background },
  divider: { height: 1, backgroundColor: colors.neutral_3 },
  button: { paddingHorizontal: 18 },
});
