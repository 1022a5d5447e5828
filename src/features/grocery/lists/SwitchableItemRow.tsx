/*
 * Draws one choice of a radio group: its name, the pictures of up to two members, and a mark that
 * shows whether it is chosen. Profiles are fetched by the row itself, and until one is there the
 * pictures are left out.
 */
import { Pressable, StyleSheet } from 'react-native';

import { HeaderRoundIconWithUserProfilePhoto } from '#/features/sharing';
import { pressedByKey } from '#/platform/screen/pressKey';
import { Icon } from '#/ui/icon/Icon';
import { StyledVerticalLine } from '#/ui/layout';
import { Subtitle2, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useRecordsOf } from '../useRecordsOf';
import { fetchCollaboratorProfile } from './profiles';

const { colors } = mainTheme;

/**
 * The list computes its greatest height from this, so it has to cover the row and the divider
 * below it.
 */
export const ROW_HEIGHT = 65;

type Props = { name: string; memberIds: string[]; isChosen: boolean; onPress: () => void };

export function SwitchableItemRow({ name, memberIds, isChosen, onPress }: Props) {
  // Cutting the ids first keeps a list with many members from fetching profiles that aren't shown.
  const members = useRecordsOf(memberIds.slice(0, 2), fetchCollaboratorProfile);
  // JSX takes a variable for a component only if it starts with a capital letter.
  const Name = isChosen ? Title4 : Subtitle2;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={name}
      aria-checked={isChosen}
      onPress={onPress}
      {...pressedByKey(' ', onPress)}
      style={styles.row}
    >
      <Name numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
        {name}
      </Name>
      {members.length > 0 && (
        <HeaderRoundIconWithUserProfilePhoto collaborators={members} showPlusButton={false} />
      )}
      <StyledVerticalLine height={32} />
      <Icon
        name={isChosen ? 'CheckInCircle' : 'CircleUnfill'}
        size={28}
        color={isChosen ? colors.primary_1 : colors.neutral_6}
      />
    </Pressable>
  );
}

/**
 * The row is one less than `ROW_HEIGHT`, which leaves 1 for the divider.
 */
const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT - 1, flexDirection: 'row', alignItems: 'center', gap: 14 },
  name: { flex: 1 },
  chosen: { color: colors.primary_1 },
});
