/*
 * Shows the own banner full screen and leads through replacing, recropping or deleting it. The
 * menu starts each of these; `useBannerEditing` holds the photo being cropped, and while `editing`
 * is set the crop screen lies on top. Saving and deleting are done by the owner, whose promises
 * tell whether to close. The old save error is cleared on entering and on leaving the crop screen,
 * since it would otherwise show there for another photo.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FULLSCREEN_MODAL_HEADER_ROW_PX, PlateActionsMenu } from '#/features/plates';
import { useTranslation } from '#/i18n';
import { covered } from '#/platform/screen/outOfReach';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { useIsOnTop } from '#/ui/dialogue/useIsOnTop';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

import { BannerBusyLayer } from './BannerBusyLayer';
import type { CropScreenProps } from './CropScreen';
import { ProfileBannerSaveModal } from './ProfileBannerSaveModal';
import { useBannerEditing } from './useBannerEditing';
import type { ProfileBannerActions } from './useProfileBannerActions';

type Props = Pick<
  ProfileBannerActions,
  'isDeleting' | 'isSaving' | 'saveError' | 'pickBannerImage'
> & {
  bannerUrl: string;
  /** The whole photo. Banners from before it was kept have none. */
  originalBannerUrl: string | null;
  onClose: () => void;
  onDelete: () => Promise<boolean>;
  onClearSaveError: () => void;
  /** Tells whether the banner was saved. */
  onSaveBanner: (...banner: Parameters<CropScreenProps['onSave']>) => Promise<boolean>;
};

/** The own banner over the whole screen, with the ways to change it. */
export function ProfileBannerPreviewModal({
  bannerUrl,
  originalBannerUrl,
  isDeleting,
  isSaving,
  saveError,
  onClose,
  onDelete,
  onClearSaveError,
  pickBannerImage,
  onSaveBanner,
}: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { editing, isLoadingOriginal, ...edit } = useBannerEditing(bannerUrl);
  // The part that is being chosen lives in the window.
  const isVisible = useIsOnTop() || editing !== null;
  const closeMenu = () => setIsMenuOpen(false);
  // Gives no handler at all while something runs, so that buttons and the back action do nothing.
  const unlessBusy = (act: () => void) =>
    isDeleting || isSaving || isLoadingOriginal ? undefined : act;

  // When no photo comes back from the picker, all stays as it was, an earlier error included.
  async function replace() {
    closeMenu();
    const photo = await pickBannerImage();
    if (!photo) return;
    onClearSaveError();
    edit.replaceWith(photo);
  }

  // Not awaited: `isLoadingOriginal` tells of the download. The address is a parameter because the
  // menu offers this just for banners that have an original.
  function recrop(originalUrl: string) {
    closeMenu();
    onClearSaveError();
    void edit.recrop(originalUrl);
  }

  async function remove() {
    closeMenu();
    // After a failed deletion the window stays open with the banner.
    if (await onDelete()) onClose();
  }

  // Blocked during a save but not during the download, which can be left: an original that arrives
  // afterwards changes nothing.
  function leaveCropScreen() {
    if (isSaving) return;
    onClearSaveError();
    edit.stop();
  }

  // When the banner wasn't saved, the crop screen stays with the chosen part and shows
  // `saveError`. After a save, editing has to end as well as the window close, because `editing`
  // alone keeps `isVisible` true.
  const save: CropScreenProps['onSave'] = async (...banner) => {
    if (!(await onSaveBanner(...banner))) return;
    edit.stop();
    onClose();
  };

  // Back has two meanings: from the crop screen it returns to the banner, and from the banner it
  // closes the window. The header is covered while the crop screen or the deleting layer lies over
  // it.
  return (
    <ModalLayer
      isVisible={isVisible}
      label={t('Settings.ProfileCard.Banner.RecropBannerPhoto')}
      isLikeScreen
      animationType="none"
      onBack={editing ? leaveCropScreen : unlessBusy(onClose)}
      style={[styles.screen, { paddingTop: top }]}
    >
      <View {...covered(!!editing || isDeleting)} style={styles.header}>
        <HeaderRoundIconButton
          name="Edit"
          iconSize={20}
          backgroundColor={mainTheme.colors.neutral_3}
          onPress={unlessBusy(() => setIsMenuOpen(true))}
        />
        <CloseIconButton onPress={unlessBusy(onClose)} />
      </View>
      <BaseImage
        mediaItem={bannerUrl}
        contentFit="contain"
        priority="high"
        preferOriginal
        imageBackdropColor="#000000"
        style={styles.banner}
      />
      <PlateActionsMenu
        visible={isMenuOpen}
        onClose={closeMenu}
        onEditPress={originalBannerUrl ? () => recrop(originalBannerUrl) : undefined}
        onReplacePress={replace}
        onDeletePress={remove}
        deleteLabel={t('Settings.ProfileCard.Banner.DeleteBanner')}
      />
      {editing && (
        <ProfileBannerSaveModal
          presentation="overlay"
          asset={editing.asset}
          isLoadingOriginal={isLoadingOriginal}
          isSaving={isSaving}
          saveError={saveError}
          saveSource={editing.source}
          onClose={leaveCropScreen}
          onSave={save}
        />
      )}
      {isDeleting && <BannerBusyLayer text={t('Settings.ProfileCard.Banner.Deleting')} />}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: '#000000' },
  header: {
    height: FULLSCREEN_MODAL_HEADER_ROW_PX,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 20,
    paddingHorizontal: 18,
  },
  banner: { flex: 1, height: 'auto' },
});
