import { StyleSheet, View } from 'react-native';

import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';

const SIZE = 28;

/** The person's own picture, with a ring while their tab shows. */
export function ProfileTabIcon({ focused, color }: { focused: boolean; color: string }) {
  const profile = useAppSelector(selectCurrentUserProfile);
  return (
    <View style={[styles.ring, focused && { borderColor: color }]}>
      <ProfileRoundedImage
        size={SIZE}
        profile={{
          uid: profile?.uid ?? '',
          username: profile?.username || profile?.name || '',
          profile_photo: profile?.profile_photo,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { borderWidth: 2, borderColor: 'transparent', borderRadius: SIZE, padding: 2 },
});
