import { StyleSheet, View } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const SIZE = 58;

type Props = { title: string; iconName?: IconName; isLoading?: boolean; onPress: () => void };

export const ActionTitleButton = ({
  title,
  iconName = 'BigPlus',
  isLoading = false,
  onPress,
}: Props) => (
  <ScaleButton
    accessibilityLabel={title}
    aria-busy={isLoading}
    scaleAmount={0.95}
    disabled={isLoading}
    onPress={onPress}
    containerStyle={styles.row}
  >
    <View style={styles.box}>
      {isLoading ? <LoadingDots loading dotSize={8} /> : <Icon name={iconName} size={32} />}
    </View>
    <Title5 style={styles.title}>{title}</Title5>
  </ScaleButton>
);

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'flex-start', gap: 16 },
  box: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: mainTheme.colors.neutral_1,
  },
  title: { flexShrink: 1 },
});
