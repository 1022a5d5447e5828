import { StyleSheet, View } from 'react-native';

import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import type { AsyncButtonStatus } from '#/ui/loading/useOutcomeMark';
import { mainTheme } from '#/ui/theme';

import { FooterButton, type FooterButtonProps } from './FooterButton';

type Props = {
  leftButtonText?: string;
  leftButtonAction?: () => void;
  rightButtonText?: string;
  rightButtonAction?: () => void;
  /** The right button; "dynamic_async" shows `asyncButtonApiStatus`. */
  type?: FooterButtonProps['type'];
  asyncButtonApiStatus?: AsyncButtonStatus;
  isBorderTop?: boolean;
};

/** The usual footer of a sheet: an underlined link on the left, the main action on the right. */
export function ActionBottomSheetFooter({
  leftButtonText,
  leftButtonAction,
  rightButtonText,
  rightButtonAction,
  type,
  asyncButtonApiStatus,
  isBorderTop = true,
}: Props) {
  return (
    <View style={[styles.row, isBorderTop && styles.border]}>
      <View style={styles.left}>
        {!!leftButtonText && (
          <UnderLineTextButton title={leftButtonText} onPress={leftButtonAction} />
        )}
      </View>
      <FooterButton
        type={type}
        text={rightButtonText}
        status={asyncButtonApiStatus}
        onPress={rightButtonAction}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 20,
    paddingVertical: 16,
    paddingHorizontal: 18,
    backgroundColor: mainTheme.colors.shade_1,
  },
  left: { flexShrink: 1 },
  border: { borderTopWidth: 1, borderColor: mainTheme.colors.neutral_3 },
});
