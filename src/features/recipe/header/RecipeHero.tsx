import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import {
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { SCREENS } from '#/app/routes';
import type { MediaItem, Recipe } from '#/core/recipes/records';
import { Icon } from '#/ui/icon/Icon';
import { useIconLabel } from '#/ui/icon/useIconLabel';
import { getDisplayableRecipeMedia } from '#/ui/media/mediaAddress';
import { Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { RecipePreviewImage } from '../media/RecipePreviewImage';
import { useHeroHeight } from './useHeroHeight';

const { colors } = mainTheme;

type Props = { recipe: Recipe; onExpandVideo: (video: MediaItem) => void };

/** The recipe's photos and videos, one beside the other. */
export function RecipeHero({ recipe, onExpandVideo }: Props) {
  const { width } = useWindowDimensions();
  const navigation = useNavigation();
  const [page, setPage] = useState(0);
  const media = getDisplayableRecipeMedia(recipe.media);
  const box = { width, height: useHeroHeight() };
  const count = `${page + 1} / ${media.length}`;

  if (media.length === 0) return <Placeholder box={box} />;
  return (
    <View style={box}>
      <ScrollView
        horizontal
        pagingEnabled
        scrollEnabled={media.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {media.map((item, index) => (
          <View key={item.id ?? index} style={box}>
            <RecipePreviewImage
              mediaItem={item}
              style={box}
              accessibilityLabel={recipe.name}
              renderError={() => <Placeholder box={box} />}
            />
            {item.type === 'video' && <PlayButton onPress={() => onExpandVideo(item)} />}
          </View>
        ))}
      </ScrollView>
      {media.length > 1 && (
        <Pressable
          accessibilityRole="button"
          hitSlop={20}
          onPress={() =>
            navigation.navigate(SCREENS.RECIPE.RECIPE_PICTURES_GALLERY, { images: media, recipe })
          }
          style={styles.counter}
        >
          <Title6 style={styles.count}>{count}</Title6>
        </Pressable>
      )}
    </View>
  );
}

const Placeholder = ({ box }: { box: ViewStyle }) => (
  <View style={[styles.placeholder, box]}>
    <Icon name="RecipePlaceholder" size={176} />
  </View>
);

const PlayButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={useIconLabel('Play')}
    onPress={onPress}
    style={styles.playArea}
  >
    <View style={styles.play}>
      <Icon name="Play" size={26} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    right: 18,
    bottom: 18,
    borderRadius: 4,
    paddingHorizontal: 10,
    paddingVertical: 2,
    backgroundColor: '#2222224D',
  },
  count: { color: colors.shade_1 },
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.neutral_2,
  },
  playArea: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_6,
  },
});
