import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { Subtitle4, Title5 } from '#/ui/text';
import { colors } from '#/ui/theme';

const SIDE = 78;

type Props = {
  picture: MediaItem | undefined;
  /** In place of the picture. */
  icon: { name: IconName; size: number };
  /** Corners of the picture. */
  borderRadius: number;
  title: string | undefined;
  description: string;
  onPress: () => void;
  /** Buttons at the end of the row. */
  children?: ReactNode;
};

/** A row for a recipe or a folder. */
export function BaseItem({
  picture,
  icon,
  borderRadius,
  title,
  description,
  onPress,
  children,
}: Props) {
  const square = { width: SIDE, height: SIDE, borderRadius };
  return (
    <View style={styles.row}>
      <View style={styles.item}>
        <ScaleButton scaleAmount={0.95} onPress={onPress} containerStyle={styles.button}>
          <BaseImage
            mediaItem={picture}
            size={SIDE}
            style={square}
            renderDefault={() => (
              <View style={[styles.empty, square]}>
                <Icon name={icon.name} size={icon.size} color={colors.neutral_2} />
              </View>
            )}
          />
          <View style={styles.texts}>
            <Title5 numberOfLines={1}>{title}</Title5>
            <Subtitle4 numberOfLines={1} style={styles.description}>
              {description}
            </Subtitle4>
          </View>
        </ScaleButton>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  item: { flex: 1 },
  button: { flexDirection: 'row', justifyContent: 'flex-start', gap: 16 },
  texts: { flex: 1, gap: 4 },
  description: { color: colors.neutral_7 },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
