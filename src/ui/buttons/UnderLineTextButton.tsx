import { Text, TouchableOpacity } from 'react-native';

import { LoadingDots } from '#/ui/loading/LoadingDots';
import {
  type FontDesignKey,
  getFontStyleFromDesignKey,
  TEXT_MAX_FONT_MULTIPLIER_CONTENT,
} from '#/ui/text';

type Props = {
  title: string;
  fontName?: FontDesignKey;
  onPress?: () => void;
  isLoading?: boolean;
};

export function UnderLineTextButton({
  title,
  fontName = 'Underline_1',
  onPress,
  isLoading = false,
}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      activeOpacity={0.2}
      hitSlop={8}
      onPress={onPress}
    >
      {isLoading ? (
        <LoadingDots loading color="white" dotSize={12} />
      ) : (
        <Text
          maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
          style={[getFontStyleFromDesignKey(fontName), { textDecorationLine: 'underline' }]}
        >
          {title}
        </Text>
      )}
    </TouchableOpacity>
  );
}
