/*
 * Renders one row of an info sheet, which either runs its action or folds a list of choices in and
 * out. Whether choices were given decides which, and the row itself remembers if they are open.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { Subtitle2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { type Choices, InfoModalChoices } from './InfoModalChoices';

type Props = Partial<Choices> & {
  text: string;
  icon: ReactNode;
  onPress?: () => void;
  borderBottom?: boolean;
};

/** An action of an info sheet. With choices, a tap unfolds them instead. */
export function InfoModalListItem(props: Props) {
  // The default list makes a row without choices a plain action. What remains in the rest is the
  // selection and its handler, passed on to the list.
  const { text, icon, onPress, borderBottom = true, dropdownItems = [], ...choice } = props;
  // Each row has its own state, so several can be open at once, and picking a choice doesn't fold
  // the list.
  const [isOpen, setIsOpen] = useState(false);
  const hasChoices = dropdownItems.length > 0;
  // The expanded state is left undefined for plain rows, so screen readers don't announce them as
  // collapsed.
  return (
    <View style={[styles.item, borderBottom && styles.divided]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={hasChoices ? isOpen : undefined}
        onPress={hasChoices ? () => setIsOpen(!isOpen) : onPress}
        style={styles.row}
      >
        {icon}
        <Subtitle2 style={styles.text}>{text}</Subtitle2>
        {hasChoices && <Icon name="ChevronDown" size={24} />}
      </TouchableOpacity>
      {hasChoices && <InfoModalChoices {...choice} dropdownItems={dropdownItems} isOpen={isOpen} />}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { marginHorizontal: 28 },
  divided: { borderBottomWidth: 1, borderBottomColor: mainTheme.colors.neutral_3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingVertical: 18 },
  text: { flex: 1 },
});
