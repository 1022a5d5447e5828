import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Icon } from '#/ui/icon/Icon';

import { useProgress } from '../useProgress';

type Props = { isOpen: boolean; duration?: number; color?: string };

/** Points right at what is folded, and down at what is open. */
export function TurningChevron({ isOpen, duration, color }: Props) {
  const progress = useProgress(isOpen, duration);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${90 * progress.get()}deg` }] }));
  return (
    <Animated.View style={turned}>
      <Icon name="ChevronRight" size={24} color={color} />
    </Animated.View>
  );
}
