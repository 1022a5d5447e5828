import { StyleSheet, View } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { FITTING_LINE, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = { title: string; iconName: IconName; onPress: () => void };

/** A tile with its title below; it shares its row with the others. */
export const ActionSheetItem = ({ title, iconName, onPress }: Props) => (
  <View style={styles.place}>
    <ScaleButton accessibilityLabel={title} onPress={onPress} containerStyle={styles.item}>
      <View style={styles.tile}>
        <Icon name={iconName} size={32} />
      </View>
      <Title6 {...FITTING_LINE} style={styles.title}>
        {title}
      </Title6>
    </ScaleButton>
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1 },
  item: { alignItems: 'stretch', gap: 8 },
  tile: {
    height: 84,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_2,
    backgroundColor: mainTheme.colors.neutral_1,
  },
  title: { textAlign: 'center' },
});
