import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** Marks a picture that stands for a video. */
export function VideoBadge() {
  return (
    <View style={styles.circle}>
      <Icon name="Play" size={14} color={colors.neutral_7} fill={colors.neutral_7} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_6,
  },
});
