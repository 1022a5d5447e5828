import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { Title2 } from '#/ui/text';

import { SOCIAL_SIDE } from './socialLayout';

type Props = { title: string; onPress: () => void };

/** The title of a section that goes on on a screen of its own. */
export const SectionLink = ({ title, onPress }: Props) => (
  <View accessibilityRole="header">
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Title2>{title}</Title2>
      <Icon name="ChevronRightMedium" size={20} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: SOCIAL_SIDE },
});
