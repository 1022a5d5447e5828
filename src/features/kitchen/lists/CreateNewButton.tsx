import { StyleSheet, View } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle4, TEXT_MIN_SCALE_COMPACT, Title5, Title6 } from '#/ui/text';
import { colors } from '#/ui/theme';

import { ROW_PICTURE_SIDE } from './RowPicture';

/** A bare tile still needs a name. */
type Name =
  { title: string; accessibilityLabel?: string } | { title?: never; accessibilityLabel: string };

type Props = Name & {
  subtitle?: string;
  /** A "header" is the picture on top of a creator's page. */
  type: 'folder' | 'recipe' | 'header';
  /** A tile of this side; without it a row of a list. */
  size?: number;
  /** Below a tile; its side if not given. */
  titleWidth?: number;
  onPress: () => void;
};

/** The way to a new folder or recipe, among those that exist. */
export function CreateNewButton({
  title,
  accessibilityLabel,
  subtitle,
  type,
  size,
  titleWidth = size,
  onPress,
}: Props) {
  const isTile = size !== undefined;
  const side = size ?? ROW_PICTURE_SIDE;
  const Title = isTile ? Title6 : Title5;
  return (
    <ScaleButton
      accessibilityLabel={accessibilityLabel}
      scaleAmount={0.95}
      onPress={onPress}
      containerStyle={isTile ? styles.column : styles.row}
    >
      <View
        style={[
          styles.tile,
          { width: side, height: side, borderRadius: type === 'folder' ? 0 : 10 },
        ]}
      >
        <Icon name="BigPlus" size={isTile ? 32 : 24} />
      </View>
      {!!title && (
        <View style={[styles.texts, isTile ? { width: titleWidth } : styles.centred]}>
          <Title numberOfLines={2} adjustsFontSizeToFit minimumFontScale={TEXT_MIN_SCALE_COMPACT}>
            {title}
          </Title>
          {subtitle && (
            <Subtitle4 numberOfLines={1} style={styles.subtitle}>
              {subtitle}
            </Subtitle4>
          )}
        </View>
      )}
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'flex-start', gap: 16 },
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.neutral_1 },
  texts: { minHeight: 50, gap: 2 },
  centred: { flexShrink: 1, justifyContent: 'center' },
  subtitle: { color: colors.neutral_7 },
});
