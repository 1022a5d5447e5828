import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BottomSheetName } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { type TextKey, useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { Subtitle3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  sheetName: BottomSheetName;
  isProcessing: boolean;
  error?: string;
  keys: Record<'errorTitle' | 'dismiss' | 'processing' | 'pleaseWait', TextKey>;
  /** Called once when the person closes the sheet, and not when its owner does. */
  onDismiss?: () => void;
  /** The invitation, usually an `Invitation`. */
  children: ReactNode;
};

/** Shows what is wrong with an invitation, else that it is being accepted, else the invitation. */
export function AcceptInviteSheet({
  sheetName,
  isProcessing,
  error,
  keys,
  onDismiss,
  children,
}: Props) {
  const { t } = useTranslation();
  const { close, frame } = useNamedSheet(sheetName);

  function dismiss() {
    // The frame also reports the end of a closing that is long decided.
    if (!store.getState().bottomSheetVisibility.visibility[sheetName]) return;
    close();
    onDismiss?.();
  }

  return (
    <CommonBottomSheet isVisible={frame.isVisible} onDismiss={dismiss} onPressBackdrop={dismiss}>
      <View style={styles.close}>
        <CloseIconButton onPress={dismiss} backgroundColor={mainTheme.colors.neutral_1} />
      </View>
      {error || isProcessing ? (
        <View style={styles.notice}>
          <Title2 accessibilityRole="header" style={styles.centred}>
            {t(error ? keys.errorTitle : keys.processing)}
          </Title2>
          <Subtitle3 style={[styles.centred, styles.text]}>{error || t(keys.pleaseWait)}</Subtitle3>
          {error ? (
            <FullWidthSolidButton text={t(keys.dismiss)} hasBorder={false} onPress={dismiss} />
          ) : (
            <LoadingDots loading />
          )}
        </View>
      ) : (
        children
      )}
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', paddingHorizontal: 18, paddingBottom: 12 },
  notice: { alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingBottom: 8 },
  centred: { textAlign: 'center' },
  text: { marginBottom: 16 },
});
