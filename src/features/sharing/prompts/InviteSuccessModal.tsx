/*
 * Shows a sheet with three overlapping dishes and a sentence about who was invited. The visibility
 * comes from `useScreenSheet` and the invitation from the store, both under the same sheet name,
 * and `invitedMessage` turns the latter into text. The action button and the sheet's own closing
 * share one `close`.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { card_french_toast, card_pasta, card_pizza } from '#/assets/images';
import { useAppSelector } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { selectBottomSheetProps } from '#/ui/sheets/selectBottomSheetProps';
import { useScreenSheet } from '#/ui/sheets/useScreenSheet';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { invitedMessage } from './invitedMessage';

const SHEET = 'INVITE_SUCCESS_MODAL';

/** Confirms whom the person has invited. */
export function InviteSuccessModal() {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { close, frame } = useScreenSheet(SHEET);
  // Can be missing while nothing is stored for the sheet; the message is then built from an empty
  // object and comes out as an empty string.
  const invited = useAppSelector(selectBottomSheetProps(SHEET));
  return (
    <BottomSheet
      mode="action"
      title=" "
      noMargins
      showModal={frame.isVisible}
      setShowModal={close}
      actionButtonRightText={t('InviteSuccessModal.Continue')}
      bottomRightButtonStyle={{ width: width - 50, height: 52 }}
      bottomRightAction={close}
    >
      <View style={styles.dishes}>
        <Image source={card_pizza} style={[styles.dish, styles.left]} />
        <Image source={card_french_toast} style={[styles.dish, styles.front]} />
        <Image source={card_pasta} style={[styles.dish, styles.right]} />
      </View>
      <Title3 style={styles.message}>{invitedMessage(t, invited ?? {})}</Title3>
    </BottomSheet>
  );
}

/**
 * The negative margins draw the outer dishes 28 under the front one. Its zIndex is needed because
 * the right dish comes later and would otherwise cover it.
 */
const styles = StyleSheet.create({
  dishes: { flexDirection: 'row', justifyContent: 'center' },
  dish: { width: 110, height: 110, borderRadius: 20 },
  left: { marginTop: 14, transform: [{ rotate: '-15deg' }] },
  right: { marginTop: 14, transform: [{ rotate: '15deg' }] },
  front: {
    zIndex: 1,
    marginHorizontal: -28,
    borderWidth: 4,
    borderColor: mainTheme.colors.shade_1,
  },
  message: { alignSelf: 'center', width: '70%', marginVertical: 36, textAlign: 'center' },
});
