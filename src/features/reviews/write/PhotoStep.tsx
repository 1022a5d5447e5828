/*
 * Lets the person add a photo to the review draft, from the library or the camera, and preview or
 * remove it. Both buttons run the same pick function, which reports the chosen photo through
 * onSelectPhoto. The photo itself lives in the parent's draft; the only state here is whether a
 * pick is under way. The preview follows draft.photoUri, so it changes once the parent has passed
 * down a new draft.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteParams } from '#/app/routes';
import type { Review, ReviewDraft } from '#/core/reviews/records';
import { useTranslation } from '#/i18n';
import type { PhotoSource } from '#/platform/media/photos';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { choosePhotos } from '#/ui/photos/choosePhotos';
import { FOOD_PHOTO_PICKER_IMAGE_QUALITY } from '#/ui/photos/foodPhoto';
import { usePermissionAlert } from '#/ui/photos/usePermissionAlert';
import { Subtitle2, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { whilePhotographing } from './cameraBreak';
import type { ChosenPhoto } from './draft';
import { StepFrame } from './StepFrame';

const { colors } = mainTheme;

type Props = {
  /** What the draft began with. */
  review: Review | undefined;
  draft: ReviewDraft;
  /**
   * Called with undefined to remove the photo.
   */
  onSelectPhoto: (photo: ChosenPhoto | undefined) => void;
};

export function PhotoStep({ review, draft, onSelectPhoto }: Props) {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParams, 'WriteReview'>>();
  const { photoUri } = draft;
  const [isPicking, setIsPicking] = useState(false);
  const { showPermissionAlert, PermissionModal } = usePermissionAlert();

  // Both source buttons stay disabled from the press until the picker has answered, so that a
  // second picker can't be opened over the first.
  async function pick(source: PhotoSource) {
    setIsPicking(true);
    // The picker runs inside whilePhotographing, which also receives the route's parameters and
    // the draft as it was at the press. existingReview comes after the spread, so the review from
    // the props wins over one in the parameters. Only the first photo is taken, and a refused
    // permission is reported through showPermissionAlert.
    const [photo] = await whilePhotographing({ ...params, existingReview: review }, draft, () =>
      choosePhotos({
        source,
        quality: FOOD_PHOTO_PICKER_IMAGE_QUALITY,
        onDenied: showPermissionAlert,
      }),
    );
    setIsPicking(false);
    // An empty result leaves the draft alone, so backing out of the picker keeps an earlier photo.
    // Only these three fields are passed on.
    if (photo) onSelectPhoto({ uri: photo.uri, width: photo.width, height: photo.height });
  }

  // A plain function rather than a component: defined inside PhotoStep, a component would be a new
  // type on each render and its buttons would be mounted afresh.
  const button = (text: string, iconName: IconName, source: PhotoSource) => (
    <ScaleButton
      accessibilityLabel={text}
      scaleAmount={0.97}
      disabled={isPicking}
      onPress={() => void pick(source)}
      containerStyle={styles.button}
    >
      <Icon name={iconName} size={24} color={colors.shade_2} />
      <Subtitle2>{text}</Subtitle2>
    </ScaleButton>
  );

  // PermissionModal has to be part of this tree, or the alert asked for in pick would have nowhere
  // to show.
  return (
    <StepFrame title={t('Reviews.PhotoStep.Title')} subtitle={t('Reviews.PhotoStep.Subtitle')}>
      <View style={styles.buttons}>
        {button(t('Reviews.PhotoStep.AddPhoto'), 'Plus', 'mediaLibrary')}
        {button(t('Reviews.PhotoStep.TakePhoto'), 'Camera', 'camera')}
      </View>
      {!!photoUri && (
        <View style={styles.preview}>
          <Title2>{t('Reviews.PhotoStep.Preview')}</Title2>
          <View style={styles.photo}>
            <BaseImage
              mediaItem={photoUri}
              style={styles.picture}
              accessibilityLabel={t('Reviews.PhotoStep.Preview')}
            />
            <View style={styles.remove}>
              <CloseIconButton
                backgroundColor={colors.neutral_2}
                accessibilityLabel={t('Reviews.PhotoStep.RemovePhoto')}
                onPress={() => onSelectPhoto(undefined)}
              />
            </View>
          </View>
        </View>
      )}
      {PermissionModal}
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 12 },
  button: {
    width: '100%',
    height: 76,
    flexDirection: 'row',
    gap: 16,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  preview: { gap: 12, alignItems: 'flex-start' },
  photo: { width: 176, height: 176 },
  picture: { width: 176, height: 176, borderRadius: 12 },
  remove: { position: 'absolute', top: 12, right: 12 },
});
