/*
 * Draws a pill-shaped button with a text and, if one is named, an icon before it. It keeps no
 * state; `ScaleButton` handles the press.
 */
import { StyleSheet } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = { text: string; iconName?: IconName; onClick: () => void };

export const TextPillButton = ({ text, iconName, onClick }: Props) => (
  <ScaleButton onPress={onClick} containerStyle={[styles.pill, iconName && styles.withIcon]}>
    {iconName && <Icon name={iconName} size={20} color={colors.primary_1} />}
    <Title5 style={styles.text}>{text}</Title5>
  </ScaleButton>
);

/**
 * Later styles win, so with an icon the left padding is 12 and the right stays 16. Without one,
 * `withIcon` is left out and both are 16.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 40,
    backgroundColor: colors.shade_5,
  },
  withIcon: { paddingLeft: 12 },
  text: { color: colors.primary_1 },
});
