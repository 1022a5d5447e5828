import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PlateViewContext } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { platesEducationHero } from '#/assets/images';
import type { MediaItem, Recipe } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';
import {
  NewFeatureEducationModal,
  PlateImageModal,
  usePlateViewerOptimisticLikes,
  useViewerLikedPlateIds,
} from '#/features/plates';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { showAlert } from '#/platform/screen/alert';

import { useHeroHeight } from '#/ui/layout/useHeroHeight';
import { PLATE_THUMBNAIL_SIZE, PlateThumbnail } from './PlateThumbnail';
import type { PlatePhoto } from './usePlatePhoto';
import { usePlatesEducation } from './usePlatesEducation';

type Props = {
  recipe: Recipe;
  own: PlatePhoto;
  /** What the hero shows of the recipe itself. */
  heroMedia: MediaItem | undefined;
  /** The hero shows the viewer's photo, and the thumbnail the recipe's. */
  isSwapped: boolean;
  onSwap: (isSwapped: boolean) => void;
};

const withHaptic = (work: () => void) => () => {
  triggerHaptic('medium');
  work();
};

/** The viewer's own photo of the dish on the recipe's picture, with all that can be done with it. */
export function PlateOnHero({ recipe, own, heroMedia, isSwapped, onSwap }: Props) {
  const { t } = useTranslation();
  const { user } = useAuth();
  const heroHeight = useHeroHeight();
  const [isOpen, setIsOpen] = useState(false);
  const { plate, photo, isBusy } = own;
  const replace = () => {
    onSwap(false);
    void own.pick();
  };
  const education = usePlatesEducation(recipe, replace);
  const { likedSet, refresh } = useViewerLikedPlateIds(
    user?.uid,
    user?.uid,
    plate ? [plate.uid] : [],
  );
  const likes = usePlateViewerOptimisticLikes(likedSet);
  // Or the next photo would open by itself.
  if (isOpen && !plate) setIsOpen(false);
  const properties = { recipe_id: recipe.uid, creator_id: recipe.creator_id };

  function show() {
    if (plate) {
      trackEvent('recipe_photo_thumbnail_opened', properties);
      setIsOpen(true);
    } else {
      trackEvent('recipe_photo_swap_toggled', { ...properties, showing_user_photo: !isSwapped });
      onSwap(!isSwapped);
    }
  }

  const showActions = () =>
    showAlert({
      title: 'Manage your photo',
      message: 'Would you like to replace or delete this photo?',
      buttons: [
        { text: 'Replace', onPress: withHaptic(replace) },
        { text: 'Delete', style: 'destructive', onPress: withHaptic(() => void own.remove()) },
        { text: 'Cancel', style: 'cancel' },
      ],
    });

  return (
    <View style={[styles.place, { top: heroHeight - PLATE_THUMBNAIL_SIZE - 18 }]}>
      <PlateThumbnail
        picture={isSwapped ? (heroMedia ?? photo) : photo}
        isDisabled={isBusy || (!photo && (own.isLoading || education.isLoading))}
        onPress={photo ? show : withHaptic(education.start)}
        onLongPress={photo && !isSwapped ? withHaptic(showActions) : undefined}
      />
      {isOpen && plate && user && (
        <PlateImageModal
          viewerItems={[
            {
              plate,
              plateOwnerId: user.uid,
              plateOwnerDisplayName: user.displayName || 'You',
              plateOwnerProfilePhoto: user.photoURL,
              isLikedInitial: likedSet.has(plate.uid),
            },
          ]}
          initialIndex={0}
          presentedFromRecipeId={recipe.uid}
          viewContext={PlateViewContext.RECIPE_SCREEN}
          resolveInitialLiked={likes.getIsLiked}
          onOptimisticLikedChange={likes.setOptimisticLiked}
          onClose={() => {
            setIsOpen(false);
            onSwap(false);
            void likes.clearAndRefreshLikes(refresh);
          }}
        />
      )}
      {education.isVisible && (
        <NewFeatureEducationModal
          isVisible
          title={t('RecipePreviewScreen.PlatesEducation.Title')}
          subtitle={t('RecipePreviewScreen.PlatesEducation.Subtitle')}
          backgroundImage={platesEducationHero}
          primaryButtonText={t('RecipePreviewScreen.PlatesEducation.CtaUpload')}
          primaryButtonAction={education.goOn}
          onClose={education.dismiss}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', right: 18 } });
