import { Children, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/ui/icon/Icon';
import { StyledLine } from '#/ui/layout';
import { Subtitle2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** Rows in one frame, with a line between them. */
export const ProfileCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    {Children.toArray(children).map((row, position) => (
      <View key={position}>
        {position > 0 && <StyledLine />}
        {row}
      </View>
    ))}
  </View>
);

type RowProps = {
  title: string;
  /** What the row is about, where the title is a value of the person's own. */
  label?: string;
  iconName?: IconName;
  color?: string;
  /** Without it the row only tells. */
  onPress?: () => void;
};

export const ProfileRow = ({
  title,
  label,
  iconName,
  color = colors.shade_2,
  onPress,
}: RowProps) => (
  <Pressable
    accessibilityRole={onPress && 'button'}
    accessibilityLabel={label && label !== title ? `${label}: ${title}` : title}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    {iconName && <Icon name={iconName} size={24} fill={colors.shade_2} />}
    <Subtitle2 numberOfLines={1} style={[styles.title, { color }]}>
      {title}
    </Subtitle2>
  </Pressable>
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 1, borderRadius: 26, borderColor: colors.neutral_3 },
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 24,
    backgroundColor: colors.shade_1,
  },
  pressed: { backgroundColor: colors.neutral_1 },
  title: { flex: 1 },
});
