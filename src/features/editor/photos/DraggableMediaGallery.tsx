/*
 * Lays out photos in a sortable grid and fills the free cells among the first six with buttons
 * that add more. Sorting and deleting are reported to the owner, which holds the data. The buttons
 * aren't items of the sortable list: they are placed absolutely over the same grid, so their
 * arithmetic has to agree with the columns, gap and tile size used there.
 */
import { useContext, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Identified } from '#/core/recipes/ids';
import type { MediaItem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { SortableList } from '#/ui/sorting/SortableList';
import { mainTheme } from '#/ui/theme';
import { CardStackContext } from '../form/CardStackContext';
import { MediaWithDelete } from './MediaWithDelete';

const { colors } = mainTheme;
const COLUMNS = 3;
const GAP = 10;
/**
 * Cut at the number of photos: with two, slots 2 to 5 remain; with six or more, none do, and the
 * gallery offers no button to add another.
 */
const SLOTS = [0, 1, 2, 3, 4, 5];

type Props = {
  data: Identified<MediaItem>[];
  onPlaceholderPress: () => void;
  onDelete: (id: string) => void;
  onMove: (from: number, to: number) => void;
};

/** The photos in rows of three, with a place to add one in each of the first six cells that is free. */
export function DraggableMediaGallery({ data, onPlaceholderPress, onDelete, onMove }: Props) {
  const { t } = useTranslation();
  const stack = useContext(CardStackContext);
  // While a photo is dragged the free slots drop to zIndex -1, so that it passes over them instead
  // of under.
  const [isDragging, setIsDragging] = useState(false);
  // In a window 392 wide a tile is (392 - 92) / 3 = 100 and a cell 110. The area is 3 * 110 - 10 =
  // 320 wide, as the last column has no gap after it, and at least 210 high, so two rows keep
  // their place even without photos.
  const size = (useWindowDimensions().width - 92) / COLUMNS;
  // The step from one tile to the next. With 110, slot 4 lies at left 1 * 110 and top 1 * 110, the
  // middle of the second row.
  const cell = size + GAP;

  return (
    <View style={[styles.area, { width: COLUMNS * cell - GAP, minHeight: 2 * cell - GAP }]}>
      <SortableList
        data={data}
        keyOf={({ id }) => id}
        grip="item"
        columns={COLUMNS}
        gap={GAP}
        scrollRef={stack.scrollRef}
        onDraggingChange={(is) => {
          // Kept here for the slots and passed on to the surrounding card stack, which may have no
          // handler for it.
          setIsDragging(is);
          stack.onDraggingChange?.(is);
        }}
        onMove={onMove}
        renderItem={(item, index) => (
          <MediaWithDelete
            mediaItem={item}
            name={t('Editor.Photo', { number: index + 1 })}
            size={size}
            onDeletePress={() => onDelete(item.id)}
          />
        )}
      />
      {SLOTS.slice(data.length).map((slot) => (
        <Pressable
          key={slot}
          accessibilityRole="button"
          accessibilityLabel={t('ImagePicker.AddPhoto')}
          // They all do the same: keyboard and screen reader stop at the first.
          tabIndex={slot === data.length ? 0 : -1}
          aria-hidden={slot !== data.length}
          onPress={onPlaceholderPress}
          style={[
            styles.slot,
            { width: size, height: size, zIndex: isDragging ? -1 : 1 },
            { left: (slot % COLUMNS) * cell, top: Math.floor(slot / COLUMNS) * cell },
            slot === 0 && styles.first,
          ]}
        >
          <Icon
            name="PlusPhotoCircle"
            size={28}
            color={slot ? colors.neutral_7 : colors.primary_1}
          />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * `first` applies to slot 0, which is there only while the gallery is empty; it gets the primary
 * colour to stand out as the place to begin.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'center', marginBottom: GAP },
  slot: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: colors.neutral_5,
  },
  first: { borderColor: colors.primary_1 },
});
