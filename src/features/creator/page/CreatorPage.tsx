import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { type RouteParams, SCREENS } from '#/app/routes';
import { creatorImage } from '#/core/creators/picture';
import type { Creator } from '#/core/creators/records';
import { FoldersAndRecipesList, SearchFilter } from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { CreatorDefaultProfile } from '#/ui/avatars/CreatorDefaultProfile';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { Icon } from '#/ui/icon/Icon';
import { useHeroHeight } from '#/ui/layout/useHeroHeight';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { AnimatedTitleHeader } from './AnimatedTitleHeader';
import { EditProfileButton, FollowButton } from './CreatorActionButton';
import { CreatorHeader } from './CreatorHeader';
import { CreatorProfileSkeleton } from './CreatorProfileSkeleton';
import { ErrorMessage } from './ErrorMessage';
import { useCreatorFollow } from './useCreatorFollow';
import { useCreatorPage } from './useCreatorPage';

/** As the page's own creator sees it among their tabs: with the way to edit it. */
export const OwnCreatorPage = () => <CreatorPage isOwn />;

/** A creator's public page. */
export function CreatorPage({ isOwn = false }) {
  const { creatorId = '' } = useRoute<RouteProp<RouteParams, 'CreatorProfile'>>().params ?? {};
  const { isLoading, problem, creator, ...lists } = useCreatorPage(creatorId);
  if (isLoading) return <CreatorProfileSkeleton />;
  if (problem !== null || !creator) return <ErrorMessage message={problem} />;
  return <Page {...lists} creator={creator} isOwn={isOwn} />;
}

type PageProps = Pick<ReturnType<typeof useCreatorPage>, 'folders' | 'recipes'> & {
  creator: Creator;
  /** The creator looks after the page here. */
  isOwn: boolean;
};

function Page({ creator, isOwn, folders, recipes }: PageProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const height = useHeroHeight();
  const scrollY = useSharedValue(0);
  // Measured once: another height would make the list jump.
  const [barHeight, setBarHeight] = useState(0);
  const { isFollowing, toggleFollow } = useCreatorFollow(creator.uid, creator);
  const creatorId = creator.uid;

  const edit = () => navigation.navigate(SCREENS.CREATORS.EDIT_CREATOR_PROFILE);
  const search = (initialTab?: SearchFilter) =>
    navigation.navigate(SCREENS.CREATORS.CREATOR_PROFILE_SEARCH, {
      creatorUid: creatorId,
      initialTab,
    });

  const pictureHeight = height - barHeight;
  // In a low window the bar would show before anybody scrolls.
  const titleFrom = Math.max(0, 0.2 * height - 60);
  const ground = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, pictureHeight - scrollY.get()) }],
  }));

  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        <CreatorDefaultProfile
          width={width}
          height={height}
          image={creatorImage(creator, 'avatar')}
          thumbnailSize="720x720"
          priority="high"
        />
      </View>
      <View onLayout={({ nativeEvent }) => setBarHeight((now) => now || nativeEvent.layout.height)}>
        <AnimatedTitleHeader
          scrollY={scrollY}
          animatedStart={titleFrom}
          animatedEnd={titleFrom + 60}
          left={!isOwn && <HeaderRoundIconButton name="ChevronLeft" onPress={navigation.goBack} />}
          right={
            <>
              {isOwn && <HeaderRoundIconButton name="Edit" onPress={edit} />}
              <HeaderRoundIconButton name="Search" iconSize={20} onPress={() => search()} />
            </>
          }
          animatedTitle={
            <>
              <Title3 numberOfLines={1} style={styles.name}>
                {creator.name || t('Common.UnknownCreator')}
              </Title3>
              <Icon name="CheckInCircle" size={24} color={mainTheme.colors.primary} />
            </>
          }
        />
      </View>
      {barHeight > 0 && (
        <View style={styles.content}>
          {/* The picture must not show through between the cards that scroll over it. */}
          <Animated.View style={[styles.ground, ground]} />
          <FoldersAndRecipesList
            scrollY={scrollY}
            recipesListHeaderComponent={
              <CreatorHeader creator={creator} pictureHeight={pictureHeight}>
                {isOwn ? (
                  <EditProfileButton onPress={edit} />
                ) : (
                  <FollowButton isFollowing={isFollowing} onPress={toggleFollow} />
                )}
              </CreatorHeader>
            }
            creators={{ [creatorId]: creator }}
            folders={folders.datas}
            isLoadingMoreFolders={folders.isLoadingMore}
            onFolderListEndReached={folders.loadMore}
            onPressFolder={({ uid }) =>
              navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId: uid })
            }
            onPressFolderHeader={isOwn ? undefined : () => search(SearchFilter.Folders)}
            recipes={recipes.datas}
            isLoadingMoreRecipes={recipes.isLoading || recipes.isLoadingMore}
            onRecipeListEndReached={recipes.loadMore}
            onPressRecipe={(recipe) =>
              navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
                screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
                params: { recipeId: recipe.uid, recipe },
              })
            }
            onPressRecipeHeader={isOwn ? undefined : () => search(SearchFilter.Recipes)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
  picture: { position: 'absolute', top: 0 },
  name: { flexShrink: 1 },
  content: { flex: 1, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: mainTheme.colors.shade_1 },
});
