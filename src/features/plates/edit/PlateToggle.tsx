/*
 * A button with an icon and a label that holds no state: the parent passes the icon and text of
 * the current choice and changes them in `onPress`.
 */
import { StyleSheet } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { FITTING_LABEL, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = { iconName: IconName; text: string; disabled: boolean; onPress: () => void };

/** Shows one choice about a plate; a tap changes it. */
export const PlateToggle = ({ iconName, text, disabled, onPress }: Props) => (
  <ScaleButton
    accessibilityLabel={text}
    disabled={disabled}
    scaleAmount={0.95}
    onPress={onPress}
    containerStyle={styles.toggle}
  >
    <Icon name={iconName} size={24} />
    <Title6 {...FITTING_LABEL} style={styles.text}>
      {text}
    </Title6>
  </ScaleButton>
);

/**
 * `flex: 1` gives toggles in one row equal widths. The minimum height lets a taller label grow the
 * button, and the shrinking text leaves room for the icon.
 */
const styles = StyleSheet.create({
  toggle: {
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 24,
    backgroundColor: colors.shade_1,
  },
  text: { flexShrink: 1 },
});
