/*
 * A sheet at the bottom of the screen with rows for editing, replacing and deleting a photo. A
 * touch outside it or going back calls `onClose`; a row calls only its own handler, which must
 * change `visible` through the parent if the sheet is to go.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import type { IconName } from '#/ui/icon/Icon';
import { ActionMenuListItem } from '#/ui/menus/ActionMenuListItem';
import { mainTheme } from '#/ui/theme';

/**
 * The result is ignored, so plain and async handlers both fit.
 */
type Handler = () => unknown;

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Without it there is no such row. */
  onEditPress?: Handler;
  onReplacePress: Handler;
  onDeletePress: Handler;
  /**
   * Replaces the translated text of the delete row; the handler stays the same.
   */
  deleteLabel?: string;
};

/** What the owner can do with a photo. Its rows leave the closing to their handlers. */
export function PlateActionsMenu({
  visible,
  onClose,
  onEditPress,
  onReplacePress,
  onDeletePress,
  deleteLabel,
}: Props) {
  const { t } = useTranslation();
  // Added to the sheet's own 12, so the last row stays above the system's bottom area: an inset of
  // 34 gives a padding of 46.
  const { bottom } = useSafeAreaInsets();
  // Wrapping the result in a promise lets one `catch` serve both kinds of handler and keeps a
  // rejection from going unhandled.
  const row = (text: string, name: IconName, onPress: Handler) => (
    <ActionMenuListItem
      text={text}
      icon={{ name, size: 24 }}
      // Whoever handles it has told of a failure.
      onPress={() => void Promise.resolve(onPress()).catch(() => {})}
    />
  );

  return (
    <ModalLayer
      isVisible={visible}
      label={t('Common.Controls.More')}
      onBack={onClose}
      style={styles.dim}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.outside} />
      <View style={[styles.sheet, { paddingBottom: bottom + 12 }]}>
        {onEditPress && row(t('PlateActionsMenu.Edit'), 'Edit', onEditPress)}
        {row(t('PlateActionsMenu.ReplacePhoto'), 'PhotoCircle', onReplacePress)}
        {row(deleteLabel ?? t('PlateActionsMenu.Delete'), 'minusCircle', onDeletePress)}
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  dim: { justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  outside: StyleSheet.absoluteFill,
  sheet: {
    paddingTop: 12,
    overflow: 'hidden',
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
    backgroundColor: mainTheme.colors.shade_1,
  },
});
