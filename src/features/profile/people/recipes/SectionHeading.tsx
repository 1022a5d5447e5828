/*
 * Makes a section's title and chevron one button inside a header role, labelled with the title
 * alone so that a screen reader announces the section's name.
 */
import { StyleSheet, View } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Title2 } from '#/ui/text';

/** Names a part of the tab and leads to all of it. */
export const SectionHeading = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <View accessibilityRole="header">
    <ScaleButton accessibilityLabel={title} onPress={onPress} containerStyle={styles.heading}>
      <Title2>{title}</Title2>
      <Icon name="ChevronRightMedium" />
    </ScaleButton>
  </View>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 4,
    marginHorizontal: 18,
  },
});
