import {
  type GestureResponderEvent,
  type Insets,
  type StyleProp,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

import { Icon, type IconName } from './Icon';
import { useIconLabel } from './useIconLabel';

/** A browser knows no `hitSlop`. */
const SMALLEST_TARGET = 24;

/** Room around a small icon that leaves it where it is. */
function roomAround(size = SMALLEST_TARGET): ViewStyle | undefined {
  const room = (SMALLEST_TARGET - size) / 2;
  return room > 0 ? { padding: room, margin: -room } : undefined;
}

type Props = {
  name: IconName;
  /** What the button does, where its icon doesn't say it. */
  accessibilityLabel?: string;
  size?: number;
  fill?: string;
  onPress?: (event: GestureResponderEvent) => void;
  onFocus?: () => void;
  hitSlop?: Insets | number;
  /** Opacity while pressed. */
  touchOpacity?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function IconButton({
  name,
  accessibilityLabel,
  size,
  fill,
  onPress,
  onFocus,
  hitSlop = 8,
  touchOpacity = 0.7,
  disabled,
  style,
}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={useIconLabel(name, accessibilityLabel)}
      activeOpacity={touchOpacity}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      onFocus={onFocus}
      style={[roomAround(size), style]}
    >
      <Icon name={name} size={size} color={fill} fill={fill} />
    </TouchableOpacity>
  );
}
