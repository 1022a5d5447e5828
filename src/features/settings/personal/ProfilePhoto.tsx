import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useRead } from '#/core/async/useRead';
import { getStorageItem } from '#/core/backend/files';
import { showSimpleErrorModal } from '#/core/errorModal';
import { EXTENDED_TIMEOUT_MS } from '#/core/http/httpApi';
import type { UserProfileDocument } from '#/core/profile/profileDocuments';
import { updateProfile } from '#/core/profile/profileDocuments';
import { uploadProfilePhoto } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { ImagePicker } from '#/ui/inputs/ImagePicker';
import { choosePhotos } from '#/ui/photos/choosePhotos';
import { usePermissionAlert } from '#/ui/photos/usePermissionAlert';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { TEXT_MAX_FONT_MULTIPLIER_CONTENT } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useProfileSaving } from './useProfileSaving';

const { colors } = mainTheme;
const SIZE = 222;

/** The person's photo, or the first letter of their name, and the button that changes it. */
export function ProfilePhoto({ profile }: { profile: UserProfileDocument | null }) {
  const { t } = useTranslation();
  const address = usePhotoAddress(profile?.profile_photo);
  const [isChanging, setIsChanging] = useState(false);
  const { showPermissionAlert, PermissionModal } = usePermissionAlert();
  const showFailure = () =>
    showSimpleErrorModal({
      title: t('Settings.Account.PersonalInfo.PhotoUploadError.title'),
      message: t('Settings.Account.PersonalInfo.PhotoUploadError.message'),
    });
  const { save } = useProfileSaving({ timeLimitMs: EXTENDED_TIMEOUT_MS, onFailure: showFailure });

  async function change() {
    if (!profile) return;
    setIsChanging(true);
    const [photo] = await choosePhotos({
      onDenied: showPermissionAlert,
      onFailure: showFailure,
    });
    if (photo) {
      await save(async () => {
        const { url, path } = await uploadProfilePhoto(profile.uid, photo);
        const fields = { profile_photo: url || path };
        await updateProfile(profile.uid, fields);
        return fields;
      });
    }
    setIsChanging(false);
  }

  return (
    <View style={styles.place}>
      {isChanging ? (
        <Skeleton width={SIZE} height={SIZE} radius={SIZE / 2} />
      ) : (
        <ImagePicker
          source={address ? { type: 'photo', storage_path: address } : null}
          imageContainerStyle={styles.circle}
          renderDefault={() => <Initial name={profile?.name} />}
          onAddPress={change}
        />
      )}
      {PermissionModal}
    </View>
  );
}

const Initial = ({ name }: { name: string | undefined }) => (
  <View style={[styles.circle, styles.disc]}>
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.5}
      maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
      style={styles.letter}
    >
      {[...(name ?? '')][0]?.toUpperCase() ?? '?'}
    </Text>
  </View>
);

/** What is stored is an address or a path in the file storage. */
function usePhotoAddress(photo: string | undefined) {
  const isAddress = /^https?:\/\//.test(photo ?? '');
  const { data } = useRead(photo && !isAddress ? photo : null, getStorageItem);
  return isAddress ? photo : data;
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    boxShadow: '0 0 10px rgba(0, 0, 0, 0.09)',
  },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#F7F7F7' },
  letter: { fontFamily: 'Satoshi-Bold', fontSize: 79.92, color: colors.shade_2 },
});
