import type { ImageSource } from 'expo-image';
import { type DimensionValue, Pressable, StyleSheet, View } from 'react-native';

import { type TextKey, useTranslation } from '#/i18n';
import { pressedByKey } from '#/platform/screen/pressKey';
import { PillButton } from '#/ui/buttons/PillButton';
import type { IconName } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** A text that is no key of the catalogue, such as a currency, shows as it is. */
export type PillContainerItem<Id extends string = string> = {
  id: Id;
  /** Inside the pill. */
  title?: string;
  /** Beside the pill. */
  subtitle: string;
  iconName?: IconName;
  imageSource?: ImageSource | number;
};

type Props<Id extends string> = {
  items: readonly PillContainerItem<Id>[];
  selectedId: string | undefined;
  onItemSelect: (id: Id) => void;
  width?: DimensionValue;
  height?: number;
};

/** One choice of several. It keeps no selection of its own. */
export function PillContainerButton<Id extends string>({
  items,
  selectedId,
  onItemSelect,
  width = '100%',
  height = 80,
}: Props<Id>) {
  const { t } = useTranslation();
  return (
    <View accessibilityRole="radiogroup" style={styles.column}>
      {items.map(({ id, title, subtitle, iconName, imageSource }) => {
        const isSelected = id === selectedId;
        return (
          <Pressable
            key={id}
            accessibilityRole="radio"
            aria-checked={isSelected}
            onPress={() => onItemSelect(id)}
            {...pressedByKey(' ', () => onItemSelect(id))}
            style={[styles.row, { width, height }, isSelected && styles.selected]}
          >
            <View style={styles.pill}>
              <PillButton
                iconName={iconName}
                imageSource={imageSource}
                text={title && t(title as TextKey)}
              />
            </View>
            <Title5
              numberOfLines={2}
              style={[styles.subtitle, isSelected && styles.selectedSubtitle]}
            >
              {t(subtitle as TextKey)}
            </Title5>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: colors.neutral_1,
  },
  // Leaves room for a currency beside a long country.
  pill: { maxWidth: '80%' },
  selected: { backgroundColor: colors.shade_2 },
  subtitle: { flexShrink: 1, color: colors.shade_2 },
  selectedSubtitle: { color: colors.shade_1 },
});
