import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { CollaboratorRole } from '#/core/folders/records';
import { useFolders } from '#/core/folders/useFolders';
import { SheetScrollView } from '#/ui/sheets/SheetScroll';
import { colors } from '#/ui/theme';

import { CreateFolderItem } from './CreateFolderItem';
import { COLUMN_GAP, MARGIN_HORIZONTAL, ROW_GAP } from './gridSizes';
import { SaveToFolderItem } from './SaveToFolderItem';

/** How far the grid scrolls until the line above it is all there. */
const LINE_FADE = 10;

type Props = {
  userId: string | undefined;
  selectedIds: readonly string[];
  onToggle: (folderId: string) => void;
  onCreate: () => void;
};

/** The person's folders as tiles to tick, the last changed first. */
export function FolderChoice({ userId, selectedIds, onToggle, onCreate }: Props) {
  const { folders, isLoading } = useFolders(userId);
  const scrollY = useSharedValue(0);
  const line = useAnimatedStyle(() => ({ opacity: Math.min(1, scrollY.get() / LINE_FADE) }));
  return (
    <>
      <Animated.View style={[styles.line, line]} />
      <SheetScrollView
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => scrollY.set(Math.max(0, nativeEvent.contentOffset.y))}
      >
        <View style={styles.grid}>
          {!isLoading && folders.length === 0 && <CreateFolderItem onPress={onCreate} />}
          {folders.map(({ uid, name, recipes, display_media, permissions }) => (
            <SaveToFolderItem
              key={uid}
              folderName={name}
              savedNumber={recipes?.length ?? 0}
              media={display_media?.[0]}
              isSelected={selectedIds.includes(uid)}
              isReadOnly={permissions?.[userId ?? ''] === CollaboratorRole.VIEWER}
              onPress={() => onToggle(uid)}
            />
          ))}
        </View>
      </SheetScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, marginTop: 12, backgroundColor: colors.neutral_3 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: COLUMN_GAP,
    rowGap: ROW_GAP,
    paddingVertical: 12,
    paddingHorizontal: MARGIN_HORIZONTAL,
  },
});
