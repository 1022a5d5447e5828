/*
 * Draws one friend of the picker as a checkbox with a picture and a name. It keeps no state: the
 * parent says whether it is selected and changes that in `onPress`.
 */
import { Pressable, StyleSheet } from 'react-native';

import { pressedByKey } from '#/platform/screen/pressKey';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { FITTING_LINE, Subtitle4 } from '#/ui/text';

import type { CachedFriend } from './friendsCache';
import { SelectablePlate } from './SelectablePlate';

/**
 * `AddCollaborators` works out its column spacing from this width, and the plate has the same
 * size. The picture's 78 is this 90 less two default strokes of 6, so these numbers must change
 * together.
 */
export const ITEM_WIDTH = 90;

type Props = { friend: CachedFriend; isSelected: boolean; onPress: () => void };

export function CollaboratorItem({ friend, isSelected, onPress }: Props) {
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={friend.username}
      aria-checked={isSelected}
      onPress={onPress}
      {...pressedByKey(' ', onPress)}
      style={styles.item}
    >
      <SelectablePlate isSelected={isSelected} plateSize={ITEM_WIDTH}>
        <ProfileRoundedImage profile={friend} size={78} />
      </SelectablePlate>
      <Subtitle4 {...FITTING_LINE} style={styles.name}>
        {friend.username}
      </Subtitle4>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { width: ITEM_WIDTH, gap: 6 },
  name: { textAlign: 'center' },
});
