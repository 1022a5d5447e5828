import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { PlateViewContext } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { afterInteractions } from '#/platform/screen/interactions';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { useIsOnTop } from '#/ui/dialogue/useIsOnTop';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { foodPhotoFrame } from '#/ui/photos/foodPhoto';
import { photoLabel } from '#/ui/photos/photoLabel';
import { colors } from '#/ui/theme';

import {
  FULLSCREEN_MODAL_HEADER_ROW_PX,
  LIGHTBOX_IMAGE_EXTRA_BOTTOM_INSET_PX,
  LIGHTBOX_IMAGE_EXTRA_TOP_INSET_PX,
  PLATE_IMAGE_MODAL_BOTTOM_OVERLAY_PX,
} from '../edit/plateFrame';
import { OwnPlateControls, type OwnPlateOverlay } from './OwnPlateControls';
import { PlateImageModalImageOverlays, type PlateLikeProps } from './PlateImageModalImageOverlays';
import { PlatePager } from './PlatePager';
import { plateEventProperties } from './plateEvents';
import type { PlateViewerItem } from './plateViewerItems';
import { useViewerPages } from './useViewerPages';

type Props = PlateLikeProps & {
  viewerItems: readonly PlateViewerItem[];
  initialIndex: number;
  /** Unmounts the viewer; it is called for every way out. */
  onClose: () => void;
  /** The recipe whose screen opened the viewer. */
  presentedFromRecipeId?: string | null;
  viewContext: PlateViewContext;
  onActiveIndexChange?: (index: number, item: PlateViewerItem) => void;
  /** The owner has edited, replaced or deleted one of the plates. */
  onPlateChanged?: () => void;
};

/** Plates over the whole screen, one a page. */
export function PlateImageModal(props: Props) {
  // Whoever opened it waits for `onClose`, also when the only plate has gone meanwhile.
  const [isEmpty] = useState(props.viewerItems.length === 0);
  return !isEmpty && <OpenPlateViewer key={props.initialIndex} {...props} />;
}

const openRecipe = (recipeId: string) =>
  navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
    screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
    params: { recipeId },
  });

function OpenPlateViewer({
  viewerItems,
  initialIndex,
  onClose,
  presentedFromRecipeId = null,
  viewContext,
  onActiveIndexChange,
  onPlateChanged,
  ...likes
}: Props) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const frame = foodPhotoFrame(useWindowDimensions());
  const viewerId = useAuth().user?.uid;
  const { pages, amend } = useViewerPages(viewerItems);
  const [index, setIndex] = useState(Math.min(Math.max(0, initialIndex), pages.length - 1));
  const [overlay, setOverlay] = useState<OwnPlateOverlay | null>(null);
  const page = pages[index];
  // What is being changed of a plate lives in the window.
  const isVisible = useIsOnTop() || overlay !== null;

  const seen = useRef(new Set<string>());
  const onPage = useEffectEvent((active: number) => {
    if (!page) return;
    onActiveIndexChange?.(active, page);
    if (seen.current.has(page.key)) return;
    seen.current.add(page.key);
    trackEvent('plate_viewed', plateEventProperties({ ...page, viewerId, viewContext }));
  });
  useEffect(() => onPage(index), [index]);

  if (!page) return null;
  const { plate, plateOwnerId } = page;
  const recipeId = plate.recipe_id;
  const isOwn = viewerId === plateOwnerId;

  return (
    <ModalLayer
      isVisible={isVisible}
      label={t('Settings.ProfileCard.ProfileTabs.PlatesTab.OtherPlates')}
      isLikeScreen
      onBack={onClose}
      style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom + 16 }]}
    >
      <View style={styles.photos}>
        <PlatePager
          index={index}
          keys={pages.map(({ key }) => key)}
          onIndexChange={setIndex}
          onLeave={onClose}
          accessibilityLabel={photoLabel(t, index + 1, page.plateOwnerDisplayName)}
          areKeysEnabled={overlay === null}
          renderPage={(place) => (
            <BaseImage
              mediaItem={pages[place]?.plate.media}
              size={frame.width}
              priority="high"
              isLoadingSkeletonEnabled
              preferOriginal
              style={[styles.photo, frame]}
            />
          )}
        />
        <View style={styles.belowPhoto}>
          <PlateImageModalImageOverlays
            key={page.key}
            {...likes}
            item={page}
            displayPlate={plate}
            viewContext={viewContext}
            onClose={onClose}
          />
        </View>
      </View>
      {recipeId && (
        <View style={styles.recipe}>
          <LinearGradientActionButton
            text={t('Settings.ProfileCard.ProfileTabs.PlatesTab.ViewRecipe')}
            borderRadius={28}
            onPress={() => {
              onClose();
              openRecipe(recipeId);
            }}
          />
        </View>
      )}
      <View style={[styles.header, { top: insets.top }]}>
        {isOwn && <HeaderRoundIconButton name="Edit" onPress={() => setOverlay('menu')} />}
        <HeaderRoundIconButton name="Close" onPress={onClose} />
      </View>
      {isOwn && (
        <OwnPlateControls
          plate={plate}
          ownerId={plateOwnerId}
          overlay={overlay}
          setOverlay={setOverlay}
          presentedFromRecipeId={presentedFromRecipeId}
          onChanged={onPlateChanged}
          onClose={onClose}
          onEdited={(saved) => amend(page.key, saved)}
          onLeave={(next) =>
            afterInteractions(() => {
              onClose();
              if (next && next !== presentedFromRecipeId) openRecipe(next);
            })
          }
        />
      )}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.shade_2 },
  header: {
    position: 'absolute',
    right: 18,
    height: FULLSCREEN_MODAL_HEADER_ROW_PX,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
  },
  photos: {
    flex: 1,
    paddingTop: FULLSCREEN_MODAL_HEADER_ROW_PX + LIGHTBOX_IMAGE_EXTRA_TOP_INSET_PX,
  },
  photo: { maxHeight: '100%', borderRadius: 12 },
  belowPhoto: {
    height: PLATE_IMAGE_MODAL_BOTTOM_OVERLAY_PX + LIGHTBOX_IMAGE_EXTRA_BOTTOM_INSET_PX,
    justifyContent: 'center',
  },
  recipe: { paddingHorizontal: 18 },
});
