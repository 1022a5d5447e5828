import { type ComponentProps, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Subtitle4, TextInputBottomSheet } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { InputLabel } from './InputLabel';
import { StyledTextContainer } from './StyledTextContainer';
import { ValidationAccessory } from './ValidationAccessory';
import { type ValidationState, ValidationStateColors } from './validation';

const { colors, typography } = mainTheme;
const MESSAGE_LINE = typography.subtitle4.lineHeight;

type Props = ComponentProps<typeof TextInputBottomSheet> & {
  validationState: ValidationState;
  /** Empty for none. */
  errorMessage: string;
  title?: string;
  onClearPress?: () => void;
  /** Gives the message a place of its own below the input instead of letting it slide out. */
  renderErrorMessageInFlow?: boolean;
};

/** An input for sheets that shows what its form thinks of the text. It checks nothing itself. */
export function ValidationBottomSheetTextInput({
  validationState,
  errorMessage,
  title,
  onClearPress,
  renderErrorMessageInFlow = false,
  style,
  ...input
}: Props) {
  useAnnouncement(errorMessage);
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(errorMessage ? 1 : 0)), [errorMessage, shown]);

  const fading = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const sliding = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: 25 * shown.get() - MESSAGE_LINE }],
  }));
  const message = <Subtitle4 style={styles.message}>{errorMessage}</Subtitle4>;

  return (
    <StyledTextContainer style={{ marginBottom: renderErrorMessageInFlow ? 8 : 12 }}>
      {!renderErrorMessageInFlow && (
        <Animated.View style={[styles.beneath, sliding]}>{message}</Animated.View>
      )}
      <View>
        {!!title && <InputLabel title={title} />}
        <TextInputBottomSheet
          accessibilityLabel={title}
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="url"
          textContentType="URL"
          {...input}
          style={[
            styles.input,
            input.multiline && styles.multiline,
            { borderColor: ValidationStateColors[validationState] },
            style,
          ]}
        />
        <View style={styles.accessory}>
          <ValidationAccessory validationState={validationState} onClearPress={onClearPress} />
        </View>
      </View>
      {renderErrorMessageInFlow && (
        <Animated.View style={[styles.below, fading]}>{message}</Animated.View>
      )}
    </StyledTextContainer>
  );
}

const styles = StyleSheet.create({
  input: { paddingRight: 40, color: colors.shade_2, backgroundColor: colors.shade_1 },
  multiline: { paddingTop: 44, paddingBottom: 14 },
  accessory: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 10,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // Held by its first line, so that a long message doesn't stay half under the input.
  beneath: { position: 'absolute', top: '100%', left: 0, right: 0 },
  below: { marginTop: 6 },
  // Keeps its line while it is empty.
  message: { minHeight: MESSAGE_LINE, color: colors.error_2 },
});
