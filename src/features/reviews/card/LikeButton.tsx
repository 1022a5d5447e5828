/*
 * A heart with the number of likes, which holds no state of its own: the caller passes in the new
 * values after a press. It is announced as a switch, so the label can stay the same while
 * `aria-checked` tells whether it is on.
 */
import { StyleSheet } from 'react-native';

import { triggerHaptic } from '#/platform/device/haptics';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = { label: string; isLiked: boolean; likeCount: number; onPress: () => void };

export function LikeButton({ label, isLiked, likeCount, onPress }: Props) {
  // Colours both outline and filling. At zero likes the heart stands alone.
  const color = isLiked ? colors.primary : colors.neutral_4;
  return (
    <ScaleButton
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={isLiked}
      hitSlop={8}
      onPress={() => {
        triggerHaptic('light');
        onPress();
      }}
      containerStyle={styles.button}
    >
      <Icon name={isLiked ? 'HeartFill' : 'HeartEmpty'} size={24} color={color} fill={color} />
      {likeCount > 0 && <Subtitle4 style={styles.count}>{likeCount}</Subtitle4>}
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', marginTop: -4, flexDirection: 'row', gap: 8 },
  count: { color: colors.neutral_7 },
});
