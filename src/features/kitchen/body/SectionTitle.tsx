import { StyleSheet, TouchableOpacity } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { Title2 } from '#/ui/text';

import { SIDE } from './kitchenSizes';

type Props = { title: string; onPress?: () => void };

/** Leads to everything in the section. */
export function SectionTitle({ title, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <Title2>{title}</Title2>
      <Icon name="ChevronRightMedium" fill="transparent" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    marginHorizontal: SIDE,
  },
});
