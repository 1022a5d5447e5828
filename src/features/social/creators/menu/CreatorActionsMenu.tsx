/*
 * Shows a bottom sheet with two actions for one creator. The creator comes from the props stored
 * under the sheet's name, so whatever opens the sheet must supply it; without one nothing is
 * drawn. Both rows run through the same wrapper, which closes the sheet and then acts.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { SCREENS } from '#/app/routes';
import { CreatorActionsService } from '#/core/creators/CreatorActionsService';
import { shareLink } from '#/features/folders';
import { useTranslation } from '#/i18n';
import { ActionMenuListItem } from '#/ui/menus/ActionMenuListItem';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useScreenSheet } from '#/ui/sheets/useScreenSheet';
import { useSheetProps } from '#/ui/sheets/useSheetProps';

const NAME = 'CREATOR_ACTIONS_MENU';

/** What a long press on a creator offers. */
export function CreatorActionsMenu() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const { close, frame } = useScreenSheet(NAME);
  const creator = useSheetProps(NAME)?.creator;
  if (!creator) return null;
  const title = creator.name ?? t('CreatorActionsMenu.Title');

  // Wraps a row's action so that it runs at most while the sheet counts as visible. A second tap
  // during the slide finds isVisible false and does nothing, so the profile isn't opened twice.
  // Closing comes first, so the sheet is already on its way out when navigation or sharing starts.
  const closing = (action: () => void) => () => {
    // The rows are still there while the sheet slides away.
    if (!frame.isVisible) return;
    close();
    action();
  };

  // The sheet is at least 30% of the window high: 240 in a window of 800.
  return (
    <CommonBottomSheet
      {...frame}
      contentStyle={[styles.content, { minHeight: 0.3 * height }]}
      header={<BottomSheetHeader title={title} onPressLeft={close} />}
    >
      <ActionMenuListItem
        text={t('CreatorActionsMenu.ViewProfile')}
        icon={{ name: 'Eye', size: 24 }}
        onPress={closing(() =>
          navigation.navigate(SCREENS.CREATORS.CREATOR_PROFILE, { creatorId: creator.uid }),
        )}
      />
      <ActionMenuListItem
        text={t('CreatorActionsMenu.Share')}
        icon={{ name: 'Share', size: 24 }}
        onPress={closing(() => void shareLink(CreatorActionsService.getShareLink(creator), title))}
      />
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 8 } });
