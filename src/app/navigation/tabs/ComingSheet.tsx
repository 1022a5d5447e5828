import { StyleSheet } from 'react-native';

import type { BottomSheetName } from '#/core/store/bottomSheetSlice';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { Body3 } from '#/ui/text';

const NOTICE = 'This is still to come.';

/** Stands in for a sheet that is still to be built. */
export function ComingSheet({ name }: { name: BottomSheetName }) {
  const { frame } = useNamedSheet(name);
  return (
    <CommonBottomSheet {...frame} shouldShowIndicator>
      <Body3 style={styles.notice}>{NOTICE}</Body3>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({ notice: { padding: 32, textAlign: 'center' } });
