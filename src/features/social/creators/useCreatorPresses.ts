import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import type { Creator } from '#/core/creators/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { triggerHaptic } from '#/platform/device/haptics';

/** What a press and a long press on a creator's card do. The screen mounts `CreatorActionsMenu`. */
export function useCreatorPresses() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return {
    onCreatorPress: ({ uid }: Creator) =>
      navigation.navigate(SCREENS.CREATORS.CREATOR_PROFILE, { creatorId: uid }),
    onLongPressCreator(creator: Creator) {
      triggerHaptic('medium');
      dispatch(setActiveSheet({ sheet: 'CREATOR_ACTIONS_MENU', props: { creator } }));
    },
  };
}
