import { StyleSheet } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

type Props = {
  width: number;
  iconName: IconName;
  text: string;
  isDisabled: boolean;
  onPress: () => void;
};

export const ShareCard = ({ width, iconName, text, isDisabled, onPress }: Props) => (
  <ScaleButton
    disabled={isDisabled}
    onPress={onPress}
    containerStyle={[styles.card, { width }, isDisabled && styles.disabled]}
  >
    <Icon name={iconName} size={36} />
    <Subtitle3 style={styles.text}>{text}</Subtitle3>
  </ScaleButton>
);

const styles = StyleSheet.create({
  card: {
    gap: 8,
    paddingVertical: 20,
    paddingHorizontal: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
  disabled: { opacity: 0.5 },
  text: { textAlign: 'center' },
});
