import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionBottomSheetFooter } from '#/ui/sheets/ActionBottomSheetFooter';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useKeyboardVisible } from '#/ui/sheets/useKeyboardVisible';
import type { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { colors } from '#/ui/theme';

type Button = { text: string; onPress: () => void };
type Props = {
  sheet: ReturnType<typeof useNamedSheet>;
  title: string;
  left: Button;
  right: Button;
  children: ReactNode;
};

/** One field of the profile. Hiding the sheet never saves. */
export function EditSheet({ sheet, title, left, right, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const isKeyboardVisible = useKeyboardVisible();
  return (
    <CommonBottomSheet
      {...sheet.frame}
      isDynamicKeyboard
      header={<BottomSheetHeader title={title} onPressLeft={sheet.close} />}
      footer={
        <View style={[styles.footer, { paddingBottom: isKeyboardVisible ? 0 : bottom }]}>
          <ActionBottomSheetFooter
            type="under_line"
            leftButtonText={left.text}
            leftButtonAction={left.onPress}
            rightButtonText={right.text}
            rightButtonAction={right.onPress}
          />
        </View>
      }
    >
      <View style={styles.field}>{children}</View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  footer: { backgroundColor: colors.shade_1 },
  field: { paddingTop: 20, paddingHorizontal: 18 },
});
