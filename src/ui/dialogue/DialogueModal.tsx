import type { ReactNode } from 'react';
import {
  type DimensionValue,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { KeyboardAvoidingView } from '#/platform/screen/keyboardViews';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { StyledPadding } from '#/ui/layout';
import { Body3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { DialogueButton } from './DialogueButton';
import { ModalLayer } from './ModalLayer';

const { colors } = mainTheme;
const ABOVE_KEYBOARD = 12;

type Props = {
  visible?: boolean;
  title: string;
  iconName?: IconName;
  iconSize?: number;
  body?: string;
  children?: ReactNode;
  /** Top margin of the card. */
  top?: DimensionValue;
  primaryButtonText?: string;
  primaryButtonAction?: () => void;
  primaryButtonIconName?: IconName;
  primaryButtonIconSize?: number;
  primaryButtonIconFill?: string;
  primaryButtonIsLoading?: boolean;
  primaryButtonIsDisabled?: boolean;
  secondaryButtonText?: string;
  /** Also what the system's back action and the Escape key do, unless there is `onBack`. */
  secondaryButtonAction?: () => void;
  secondaryButtonIconName?: IconName;
  secondaryButtonIconSize?: number;
  secondaryButtonIconFill?: string;
  secondaryButtonIsDisabled?: boolean;
  /** For a second button that does something that nobody should do by leaving. */
  onBack?: () => void;
  /** For a question whose first button is the one that loses nothing. */
  startsAtPrimary?: boolean;
};

/**
 * Asks, warns or offers a short choice in the middle of the screen. Its owner closes it. The keyboard
 * starts at the second button: Enter pressed by habit must delete nothing.
 */
export function DialogueModal({
  visible = true,
  title,
  iconName,
  iconSize = 24,
  body,
  children,
  top = '20%',
  onBack,
  startsAtPrimary = false,
  ...buttons
}: Props) {
  const { width } = useWindowDimensions();
  const { primaryButtonText, primaryButtonAction } = buttons;
  const { secondaryButtonText, secondaryButtonAction } = buttons;

  return (
    <ModalLayer
      isVisible={visible}
      label={body ? `${title} ${body}` : title}
      onBack={onBack ?? secondaryButtonAction}
      style={styles.dim}
    >
      <KeyboardAvoidingView
        behavior="position"
        keyboardVerticalOffset={ABOVE_KEYBOARD}
        style={[styles.place, { width: Math.min(width - 36, 600), marginTop: top }]}
        contentContainerStyle={styles.place}
      >
        <View style={styles.card}>
          <ScrollView
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="handled"
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            <View style={styles.titleRow}>
              <Title2 accessibilityRole="header" numberOfLines={5} style={styles.text}>
                {title}
              </Title2>
              {iconName && <Icon name={iconName} size={iconSize} />}
            </View>
            {!!body && (
              <Body3 numberOfLines={10} style={styles.text}>
                {body}
              </Body3>
            )}
            {children}
          </ScrollView>
          <StyledPadding height={body ? 20 : 24} />
          <View style={styles.buttons}>
            {!!primaryButtonText && primaryButtonAction && (
              <DialogueButton
                type="primary"
                text={primaryButtonText}
                onPress={primaryButtonAction}
                iconName={buttons.primaryButtonIconName}
                iconSize={buttons.primaryButtonIconSize}
                iconFill={buttons.primaryButtonIconFill}
                isLoading={buttons.primaryButtonIsLoading}
                isDisabled={buttons.primaryButtonIsDisabled}
              />
            )}
            {!!secondaryButtonText && secondaryButtonAction && (
              <DialogueButton
                type="secondary"
                text={secondaryButtonText}
                onPress={secondaryButtonAction}
                iconName={buttons.secondaryButtonIconName}
                iconSize={buttons.secondaryButtonIconSize}
                iconFill={buttons.secondaryButtonIconFill}
                isDisabled={buttons.secondaryButtonIsDisabled}
                // What else it holds comes before the buttons.
                isStart={!startsAtPrimary && !children}
              />
            )}
          </View>
        </View>
      </KeyboardAvoidingView>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  dim: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 18,
    backgroundColor: 'rgba(34, 34, 34, 0.25)',
  },
  // Each of them, so that a long text makes the card scroll.
  place: { flexShrink: 1 },
  card: {
    flexShrink: 1,
    paddingTop: 32,
    paddingHorizontal: 32,
    paddingBottom: 36,
    borderRadius: 26,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    elevation: 5,
  },
  // Long texts in a large font scroll, so that the buttons stay within reach.
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', gap: 12 },
  titleRow: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  text: { flexShrink: 1, textAlign: 'center' },
  buttons: { gap: 16 },
});
