import { StyleSheet, View } from 'react-native';

import { mainTheme } from '#/ui/theme';

import { Avatar, type PictureSource } from './Avatar';
import { getUserInitials } from './getUserInitials';

type Props = {
  profile: { uid?: string; username?: string | null; profile_photo?: PictureSource | null };
  size?: number;
};

export function ProfileRoundedImage({ profile, size = 76 }: Props) {
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size }]}>
      <Avatar
        src={profile.profile_photo}
        size={size}
        fallbackText={getUserInitials(profile.username, 1)}
        fallbackTextBackgroundColor={mainTheme.colors.shade_2}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
