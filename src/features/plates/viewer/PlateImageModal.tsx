import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { PlateViewContext } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { onBackButton } from '#/platform/screen/backButton';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { getFoodPhotoFrameHeight } from '#/ui/photos/foodPhoto';
import { colors } from '#/ui/theme';

import { PlateImageModalImageOverlays, type PlateLikeProps } from './PlateImageModalImageOverlays';
import { PlatePager } from './PlatePager';
import { plateEventProperties } from './plateEvents';
import { buildPlateEnrichmentKey, type PlateViewerItem } from './plateViewerItems';

type Props = PlateLikeProps & {
  viewerItems: readonly PlateViewerItem[];
  initialIndex: number;
  /** Unmounts the viewer; it is called for every way out. */
  onClose: () => void;
  /** The recipe whose screen opened the viewer. */
  presentedFromRecipeId?: string | null;
  viewContext: PlateViewContext;
  onActiveIndexChange?: (index: number, item: PlateViewerItem) => void;
};

/** Plates over the whole screen, one a page. */
export const PlateImageModal = (props: Props) =>
  props.viewerItems.length > 0 && <OpenPlateViewer key={props.initialIndex} {...props} />;

const keyOf = ({ plateOwnerId, plate }: PlateViewerItem) =>
  buildPlateEnrichmentKey(plateOwnerId, plate.uid);

/** The pages as they were when the viewer opened, with what has become known of each since. */
function usePages(items: readonly PlateViewerItem[]): PlateViewerItem[] {
  const [opened] = useState(items);
  const current = new Map(items.map((item) => [keyOf(item), item]));
  return opened.map((item) => current.get(keyOf(item)) ?? item);
}

function OpenPlateViewer({
  viewerItems,
  initialIndex,
  onClose,
  viewContext,
  onActiveIndexChange,
  ...likes
}: Props) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const viewerId = useAuth().user?.uid;
  const pages = usePages(viewerItems);
  const [index, setIndex] = useState(Math.min(Math.max(0, initialIndex), pages.length - 1));
  const item = pages[index];
  const plate = item?.plate;

  // The viewer has its own back action; the screen below must not take it too.
  useEffect(() => onBackButton(() => true), []);

  const seen = useRef(new Set<string>());
  const onPage = useEffectEvent((active: number) => {
    if (!item) return;
    onActiveIndexChange?.(active, item);
    const { plateOwnerId, plate } = item;
    if (seen.current.has(plate.uid)) return;
    seen.current.add(plate.uid);
    trackEvent(
      'plate_viewed',
      plateEventProperties({ plate, plateOwnerId, viewerId, viewContext }),
    );
  });
  useEffect(() => onPage(index), [index]);

  if (!item || !plate) return null;

  function openRecipe(recipeId: string) {
    onClose();
    navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
      params: { recipeId },
    });
  }

  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <GestureHandlerRootView style={[styles.screen, { paddingBottom: insets.bottom + 16 }]}>
        <View style={[styles.photos, { paddingTop: insets.top + 68 }]}>
          <PlatePager
            index={index}
            count={pages.length}
            onIndexChange={setIndex}
            onLeave={onClose}
            accessibilityLabel={t('Editor.Photo', { number: index + 1 })}
            areKeysEnabled
            keyOf={(page) => (pages[page] ? keyOf(pages[page]) : '')}
            renderPage={(page) => (
              <BaseImage
                mediaItem={pages[page]?.plate.media}
                size={width}
                priority="high"
                isLoadingSkeletonEnabled
                preferOriginal
                style={[styles.photo, { height: getFoodPhotoFrameHeight(width) }]}
              />
            )}
          />
          <View style={styles.overlay}>
            <PlateImageModalImageOverlays
              key={keyOf(item)}
              {...likes}
              item={item}
              displayPlate={plate}
              viewContext={viewContext}
              onClose={onClose}
            />
          </View>
        </View>
        {plate.recipe_id && (
          <View style={styles.recipe}>
            <LinearGradientActionButton
              text={t('Settings.ProfileCard.ProfileTabs.PlatesTab.ViewRecipe')}
              onPress={() => openRecipe(plate.recipe_id ?? '')}
            />
          </View>
        )}
        <View style={[styles.header, { top: insets.top }]}>
          <HeaderRoundIconButton name="Close" onPress={onClose} />
        </View>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.shade_2 },
  header: {
    position: 'absolute',
    right: 18,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
  },
  photos: { flex: 1, paddingBottom: 84 },
  photo: { maxHeight: '100%', borderRadius: 12 },
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 20,
    height: 64,
    justifyContent: 'center',
  },
  recipe: { paddingHorizontal: 18 },
});
