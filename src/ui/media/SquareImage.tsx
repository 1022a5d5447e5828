import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

import { BaseImage } from './BaseImage';

const { colors } = mainTheme;

type Props = {
  media: MediaItem | undefined;
  size: number;
  borderRadius?: number;
  /** Stands in a framed box where there is no picture. */
  iconName?: IconName;
  iconSize?: number;
  iconColor?: string;
};

/** The picture of a recipe or a folder in a list. */
export function SquareImage({
  media,
  size,
  borderRadius = 10,
  iconName = 'DocTextImageGray',
  iconSize = 32,
  iconColor,
}: Props) {
  const square = { width: size, height: size, borderRadius };
  return (
    <BaseImage
      mediaItem={media}
      size={size}
      style={square}
      renderDefault={() => (
        <View style={[square, styles.empty]}>
          <Icon name={iconName} size={iconSize} color={iconColor} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
