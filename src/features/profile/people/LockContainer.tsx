/*
 * Draws a centred icon with a title and a subtitle below it, and hides the icon from screen
 * readers since the texts carry the message.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/ui/icon/Icon';
import { Subtitle3, Title2 } from '#/ui/text';
import { colors } from '#/ui/theme';

/**
 * Everything is optional: the icon falls back to a lock of size 100 without extra space above.
 */
type Props = {
  title?: string;
  subtitle?: string;
  iconName?: IconName;
  iconSize?: number;
  iconMarginTop?: number;
};

/** In the place of what the viewer may not see. */
export const LockContainer = ({
  title,
  subtitle,
  iconName = 'LockCircle',
  iconSize = 100,
  iconMarginTop = 0,
}: Props) => (
  <View style={styles.box}>
    <View aria-hidden style={{ marginTop: iconMarginTop }}>
      <Icon name={iconName} size={iconSize} />
    </View>
    <Title2 style={styles.title}>{title}</Title2>
    <Subtitle3 style={styles.subtitle}>{subtitle}</Subtitle3>
  </View>
);

/**
 * The box grows with its content but stays at least 200 high, so a short text still fills the
 * space.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 40,
    paddingHorizontal: 20,
  },
  title: { marginBottom: 8, textAlign: 'center', color: colors.shade_2 },
  subtitle: { textAlign: 'center', color: colors.neutral_7 },
});
