import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { IconButton } from '#/ui/icon/IconButton';
import { rHeight, rWidth } from '#/ui/layout';
import { StyledText } from '#/ui/text';
import { colors } from '#/ui/theme';

import { CommonBottomSheet } from './CommonBottomSheet';
import { KeyboardFooter, type KeyboardFooterProps } from './KeyboardFooter';
import { useKeyboardVisible } from './useKeyboardVisible';

type FrameProps = Pick<
  ComponentProps<typeof CommonBottomSheet>,
  'children' | 'onDismiss' | 'snapPoints' | 'overrideGestureHandler' | 'simultaneousHandlers'
>;

type Props = FrameProps &
  KeyboardFooterProps & {
    showModal: boolean;
    setShowModal: (isShown: boolean) => void;
    /** "action" has a header row and a footer, "info" a grab bar and wider margins. */
    mode?: 'action' | 'info';
    title?: string;
    noMargins?: boolean;
    noMarginsVertical?: boolean;
    /** Lets a tap on the backdrop take the focus from the sheet's text field. */
    setTextInputFocus?: (isFocused: boolean) => void;
    backgroundColor?: string;
  };

/**
 * A sheet with header and footer built in, opened by its owner's state instead of by name. It lies over
 * a named sheet and leaves that open.
 */
export function BottomSheet({
  showModal,
  setShowModal,
  mode,
  title,
  children,
  noMargins = false,
  noMarginsVertical = false,
  setTextInputFocus,
  backgroundColor = colors.shade_1,
  onDismiss,
  snapPoints,
  overrideGestureHandler,
  simultaneousHandlers,
  ...footer
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const isKeyboardVisible = useKeyboardVisible();
  const close = () => setShowModal(false);
  const sides = rWidth(mode === 'info' ? 27 : 18);
  const restingPadding = bottom === 0 ? 30 : bottom + rHeight(37);

  return (
    <CommonBottomSheet
      isVisible={showModal}
      stackBehavior="push"
      closesAtOnce
      shouldUseBlurBackdrop
      shouldShowIndicator={mode === 'info'}
      onPressBackdrop={isKeyboardVisible ? () => setTextInputFocus?.(false) : close}
      onDismiss={() => {
        close();
        onDismiss?.();
      }}
      snapPoints={snapPoints}
      overrideGestureHandler={overrideGestureHandler}
      simultaneousHandlers={simultaneousHandlers}
      backgroundStyle={{ backgroundColor }}
      contentStyle={{ paddingBottom: mode === 'action' ? 0 : restingPadding }}
      header={mode === 'action' && <Header title={title} onClose={close} />}
      footer={mode === 'action' && <KeyboardFooter {...footer} />}
    >
      <View
        style={{
          paddingHorizontal: noMargins ? 0 : sides,
          paddingTop: noMarginsVertical || mode === 'info' ? 0 : rHeight(42),
        }}
      >
        {children}
      </View>
    </CommonBottomSheet>
  );
}

function Header({ title, onClose }: { title?: string; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      {!!title?.trim() && (
        <StyledText.Title_4 accessibilityRole="header" textAlign="center">
          {title}
        </StyledText.Title_4>
      )}
      <IconButton
        name="Close"
        accessibilityLabel={t('GroceryListScreen.dismiss')}
        size={24}
        onPress={onClose}
        style={styles.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 24,
    paddingHorizontal: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  close: { position: 'absolute', left: 18 },
});
