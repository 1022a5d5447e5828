import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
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
import { useTranslation } from '#/i18n';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { Icon } from '#/ui/icon/Icon';
import { useIconLabel } from '#/ui/icon/useIconLabel';
import { useHeroHeight } from '#/ui/layout/useHeroHeight';
import { RecipePreviewImage } from '#/ui/media/RecipePreviewImage';
import { Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { PLATE_THUMBNAIL_SIZE } from '../plate/PlateThumbnail';
import { isOnboarding } from '../screen/modes';
import { useRecipeContext } from '../screen/RecipeContext';

const { colors } = mainTheme;

type Props = {
  recipe: Recipe;
  media: MediaItem[];
  page: number;
  onPage: (page: number) => void;
  /** Covers the recipe's own. */
  photoInFront: MediaItem | null;
  /** The viewer's photo stands in the corner of the counter. */
  hasThumbnail: boolean;
  onExpandVideo: (video: MediaItem) => void;
};

/** The recipe's photos and videos, one beside the other. */
export function RecipeHero({
  recipe,
  media,
  page,
  onPage,
  photoInFront,
  hasThumbnail,
  onExpandVideo,
}: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const navigation = useNavigation();
  const { mode } = useRecipeContext();
  const pager = useRef<ScrollView>(null);
  // A mouse can't swipe.
  const [hasMouse, setHasMouse] = useState(false);
  const box = { width, height: useHeroHeight() };
  const turnTo = (index: number) => pager.current?.scrollTo({ x: index * width });

  const inFront = photoInFront && (
    <View style={StyleSheet.absoluteFill}>
      <RecipePreviewImage mediaItem={photoInFront} style={box} accessibilityLabel={recipe.name} />
    </View>
  );
  if (media.length === 0)
    return inFront ? <View style={box}>{inFront}</View> : <Placeholder box={box} />;
  return (
    <View
      onPointerEnter={({ nativeEvent }) => setHasMouse(nativeEvent.pointerType === 'mouse')}
      // Safari reports a leave to nowhere before each click, which the arrow has to wait for.
      onPointerLeave={({ nativeEvent }) => nativeEvent.relatedTarget && setHasMouse(false)}
      style={box}
    >
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={media.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onPage(Math.round(nativeEvent.contentOffset.x / width))}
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
      {inFront}
      {hasMouse && !inFront && page > 0 && (
        <View style={[styles.arrow, { left: 18 }]}>
          <HeaderRoundIconButton
            name="ChevronLeft"
            accessibilityLabel={t('Common.Controls.Previous')}
            onPress={() => turnTo(page - 1)}
          />
        </View>
      )}
      {hasMouse && !inFront && page < media.length - 1 && (
        <View style={[styles.arrow, { right: 18 }]}>
          <HeaderRoundIconButton
            name="ChevronRight"
            accessibilityLabel={t('Reviews.WriteReview.Next')}
            onPress={() => turnTo(page + 1)}
          />
        </View>
      )}
      {media.length > 1 && !isOnboarding(mode) && (
        <ImageGalleryButton
          imagesCount={media.length}
          currentIndex={page}
          bottomOffset={hasThumbnail ? PLATE_THUMBNAIL_SIZE + 26 : 18}
          onPress={() =>
            navigation.navigate(SCREENS.RECIPE.RECIPE_PICTURES_GALLERY, { images: media, recipe })
          }
        />
      )}
    </View>
  );
}

type GalleryButtonProps = {
  imagesCount: number;
  currentIndex: number;
  bottomOffset: number;
  onPress: () => void;
};

function ImageGalleryButton({
  imagesCount,
  currentIndex,
  bottomOffset,
  onPress,
}: GalleryButtonProps) {
  const count = `${currentIndex + 1} / ${imagesCount}`;
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={20}
      onPress={onPress}
      style={[styles.counter, { bottom: bottomOffset }]}
    >
      <Title6 style={styles.count}>{count}</Title6>
    </Pressable>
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
  arrow: { position: 'absolute', top: '50%', marginTop: -18 },
  counter: {
    position: 'absolute',
    right: 18,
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
