import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

import { Icon, type IconName } from '#/ui/icon/Icon';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import {
  type FontDesignKey,
  getFontStyleFromDesignKey,
  TEXT_MAX_FONT_MULTIPLIER_CONTENT,
} from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  title: string;
  onPress?: () => void;
  fontName?: FontDesignKey;
  /** Replaces `fontName`. */
  fontStyle?: Pick<TextStyle, 'fontFamily' | 'fontSize' | 'lineHeight'>;
  color?: string;
  width?: number;
  /** A larger font makes the button higher. */
  height?: number;
  iconName?: IconName;
  iconSize?: number;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  isLoading?: boolean;
};

export function TextButton({
  title,
  onPress,
  fontName = 'Title_4',
  fontStyle = getFontStyleFromDesignKey(fontName),
  color = mainTheme.colors.primary_1,
  width,
  height = 24,
  iconName,
  iconSize,
  iconColor,
  style,
  isLoading = false,
}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      activeOpacity={0.2}
      onPress={onPress}
      style={[
        styles.row,
        { width: width ?? 'auto', minHeight: height, gap: iconName ? 8 : 0 },
        style,
      ]}
    >
      {iconName && <Icon name={iconName} size={iconSize} fill={iconColor} />}
      {isLoading ? (
        <LoadingDots loading color="white" dotSize={12} />
      ) : (
        <Text
          maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
          style={[fontStyle, styles.label, { color }]}
        >
          {title}
        </Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: 'transparent' },
  label: { flexShrink: 1 },
});
