import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionBottomSheetFooter } from '#/ui/sheets/ActionBottomSheetFooter';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import type { useNamedSheet } from '#/ui/sheets/useNamedSheet';

type Button = { text: string; onPress: () => void };
type Props = {
  sheet: ReturnType<typeof useNamedSheet>;
  title: string;
  left: Button;
  right: Button;
  children: ReactNode;
};

/** One field of the profile. Hiding the sheet never saves. */
export const EditSheet = ({ sheet, title, left, right, children }: Props) => (
  <CommonBottomSheet
    {...sheet.frame}
    isDynamicKeyboard
    header={<BottomSheetHeader title={title} onPressLeft={sheet.close} />}
    footer={
      <ActionBottomSheetFooter
        type="under_line"
        leftButtonText={left.text}
        leftButtonAction={left.onPress}
        rightButtonText={right.text}
        rightButtonAction={right.onPress}
      />
    }
  >
    <View style={styles.field}>{children}</View>
  </CommonBottomSheet>
);

const styles = StyleSheet.create({ field: { paddingTop: 20, paddingHorizontal: 18 } });
