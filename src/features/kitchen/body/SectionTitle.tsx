/*
 * Draws a section's title as a plain header or, when onPress is given, as a button with a chevron.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { Title2 } from '#/ui/text';

import { SIDE } from './kitchenSizes';

type Props = { title: string; onPress?: () => void };

/** Leads to everything in the section, where there is such a place. */
export function SectionTitle({ title, onPress }: Props) {
  if (!onPress) {
    return (
      <View style={styles.row}>
        <Title2 accessibilityRole="header">{title}</Title2>
      </View>
    );
  }
  // The header role sits on a view of its own, because an element has one role and the touchable
  // already needs that of a button.
  return (
    <View accessibilityRole="header">
      <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
        <Title2>{title}</Title2>
        <Icon name="ChevronRightMedium" fill="transparent" />
      </TouchableOpacity>
    </View>
  );
}

/**
 * With flex-start the row is only as wide as its content, so the empty space beside a title takes
 * no press.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    marginHorizontal: SIDE,
  },
});
