/*
 * Lays out the share menu as a bottom sheet, with a share button in the header and one row for
 * each option that the role allows. The options come from `shareMenuOptions`, and a row finds its
 * action by the option's id. The sheet itself does none of the work and doesn't close after a
 * press; that is left to the actions.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { StyledLine } from '#/ui/layout';
import { ActionMenuListItem } from '#/ui/menus/ActionMenuListItem';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useScreenSheet } from '#/ui/sheets/useScreenSheet';
import { mainTheme } from '#/ui/theme';

import { type ShareMenuOptionId, shareMenuOptions } from './shareMenuOptions';

type Props = {
  /**
   * Admins see "rename" and "delete", everyone else sees "leave".
   */
  isListAdmin: boolean;
  /**
   * Needs an entry for each option id, even those hidden from this role, so a new option fails to
   * compile until its action is supplied.
   */
  actions: Record<ShareMenuOptionId, () => void>;
  onSharePress: () => void;
};

/** What can be done with the list, as far as the person's role allows. */
export function ShareListBottomSheet({ isListAdmin, actions, onSharePress }: Props) {
  const { t } = useTranslation();
  const { close, frame } = useScreenSheet('SHARE_LIST_BOTTOM_SHEET');
  return (
    <CommonBottomSheet
      {...frame}
      header={
        <BottomSheetHeader
          title={t('GroceryListScreen.ShareList.title2')}
          onPressLeft={close}
          rightIconName="Share"
          onPressRight={onSharePress}
        />
      }
    >
      <View style={styles.box}>
        {shareMenuOptions(isListAdmin).map(({ id, text, icon }, position) => (
          <Fragment key={id}>
            {position > 0 && <StyledLine />}
            <ActionMenuListItem
              text={t(text)}
              icon={{ name: icon }}
              onPress={() => actions[id]()}
            />
          </Fragment>
        ))}
      </View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    marginTop: 20,
    marginHorizontal: 18,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_3,
  },
});
