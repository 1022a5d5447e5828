import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Title5 } from '#/ui/text';

import { ProfileRoundedImage } from './ProfileRoundedImage';

type Props = Pick<ComponentProps<typeof ProfileRoundedImage>, 'profile'> & { onPress?: () => void };

/** A person in a list: their picture and their username. */
export function ProfileItemRow({ profile, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={profile.username ?? undefined}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <ProfileRoundedImage profile={profile} size={78} />
      <Title5 numberOfLines={1} style={styles.name}>
        {profile.username}
      </Title5>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { flex: 1 },
});
