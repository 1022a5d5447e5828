import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { visibilityLabel } from './kitchenViews';

const { colors } = mainTheme;
const SIZE = 58;

type Props = {
  name?: string;
  picture?: MediaItem;
  visibility?: string;
  defaultIcon: IconName;
  borderRadius?: number;
  onPress: () => void;
};

/** A recipe or a folder, and who can see it. */
export function CreatorKitchenItem({
  name,
  picture,
  visibility,
  defaultIcon,
  borderRadius = 0,
  onPress,
}: Props) {
  const label = visibilityLabel(visibility);
  return (
    <ScaleButton scaleAmount={0.95} onPress={onPress} containerStyle={styles.row}>
      <BaseImage
        mediaItem={picture}
        size={SIZE}
        style={{ width: SIZE, height: SIZE, borderRadius }}
        defaultIcon={defaultIcon}
      />
      <View style={styles.texts}>
        <Title5 numberOfLines={1}>{name}</Title5>
        {label && (
          <View style={styles.visibility}>
            <Icon name="networkIcon" size={20} color={colors.neutral_7} />
            <Subtitle4 style={styles.muted}>{label}</Subtitle4>
          </View>
        )}
      </View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'flex-start', gap: 16 },
  texts: { flex: 1, gap: 4 },
  visibility: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  muted: { color: colors.neutral_7 },
});
