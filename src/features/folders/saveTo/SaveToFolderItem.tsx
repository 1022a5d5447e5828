import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { pressedByKey } from '#/platform/screen/pressKey';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { Body4, Subtitle4 } from '#/ui/text';
import { colors } from '#/ui/theme';

import { getItemSize } from './gridSizes';
import { tileStyles } from './tileStyles';

type Props = {
  folderName: string;
  savedNumber: number;
  media?: MediaItem | null;
  isSelected?: boolean;
  /** The person may look into the folder, and not add to it. */
  isReadOnly?: boolean;
  onPress: () => void;
};

export function SaveToFolderItem({
  folderName,
  savedNumber,
  media,
  isSelected = false,
  isReadOnly = false,
  onPress,
}: Props) {
  const size = getItemSize(useWindowDimensions().width);
  const count = `${savedNumber} saved`;
  return (
    <ScaleButton
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      disabled={isReadOnly}
      scaleAmount={0.95}
      onPress={onPress}
      {...pressedByKey(' ', onPress)}
      containerStyle={[tileStyles.tile, { width: size }, isReadOnly && styles.readOnly]}
    >
      <View style={[tileStyles.square, { width: size, height: size }]}>
        <BaseImage
          mediaItem={media}
          size={size}
          renderDefault={() => <Icon name="Folder" size={34} color={colors.neutral_2} />}
        />
        <View style={[tileStyles.border, isSelected && styles.selected]} />
      </View>
      <View style={{ width: size }}>
        <Subtitle4 numberOfLines={2}>{folderName}</Subtitle4>
      </View>
      <Body4 style={styles.count}>{count}</Body4>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  selected: { borderWidth: 2, borderColor: colors.primary_1 },
  readOnly: { opacity: 0.4 },
  count: { color: colors.neutral_7 },
});
