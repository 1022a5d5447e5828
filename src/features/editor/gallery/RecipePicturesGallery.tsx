import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RouteParams } from '#/app/routes';
import type { MediaItem } from '#/core/recipes/records';
import { VideoModalWithControls } from '#/features/recipe';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import {
  getDisplayableRecipeMedia,
  getPlayableVideoUri,
  toPublicAddress,
} from '#/ui/media/mediaAddress';
import { RecipePreviewImage } from '#/ui/media/RecipePreviewImage';
import { photoLabel } from '#/ui/photos/photoLabel';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** The stored file before the stream, which not every player can play. */
const videoAddress = (item: MediaItem) =>
  item.storage_path ? toPublicAddress(item.storage_path) : (getPlayableVideoUri(item) ?? '');

/** All pictures and videos of a recipe, one below the other. */
export function RecipePicturesGallery() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { images, recipe } = useRoute<RouteProp<RouteParams, 'RecipePicturesGallery'>>().params;
  const [playing, setPlaying] = useState<MediaItem>();

  return (
    <>
      <FlatList
        data={getDisplayableRecipeMedia(images)}
        // Pictures take no focus; the arrow keys scroll the list when it has it.
        tabIndex={0}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        style={styles.list}
        contentContainerStyle={{ gap: 12, paddingBottom: bottom }}
        renderItem={({ item, index }) => (
          <View>
            <RecipePreviewImage
              mediaItem={item}
              accessibilityLabel={photoLabel(t, index + 1, recipe.name)}
              style={styles.square}
            />
            {item.type === 'video' && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={t('Editor.Play')}
                onPress={() => setPlaying(item)}
                style={[StyleSheet.absoluteFill, styles.centred]}
              >
                <View style={[styles.badge, styles.centred]}>
                  <Icon name="Play" size={26} color={colors.neutral_7} />
                </View>
              </Pressable>
            )}
          </View>
        )}
      />
      <VideoModalWithControls
        visible={playing !== undefined}
        videoUri={playing ? videoAddress(playing) : ''}
        onClose={() => setPlaying(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.shade_1 },
  square: { width: '100%', aspectRatio: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  badge: { width: 60, height: 60, borderRadius: 30, backgroundColor: colors.shade_6 },
});
