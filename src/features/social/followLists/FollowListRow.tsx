/*
 * Draws one person of a follow list as two pressables side by side: the picture with the name
 * opens that person's profile, and the cross calls `onRemove`. The row changes no data and asks
 * for no confirmation itself, so the list that renders it decides what a removal means and hands
 * in the label that fits.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import type { PublicProfile } from '#/features/accounts';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { Icon } from '#/ui/icon/Icon';
import { Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = { user: PublicProfile; removeLabel: string; onRemove: () => void };

/** Somebody in one of the two lists, with the way to take them out of it. */
export function FollowListRow({ user, removeLabel, onRemove }: Props) {
  const navigation = useNavigation();
  // `||` and not `??`, so that an empty username gives way to `name` as well: '' and 'Ann' show
  // 'Ann'.
  const name = user.username || user.name || '';
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={() => navigation.navigate(SCREENS.APP.USER_PROFILE, { userId: user.uid })}
        style={styles.person}
      >
        <ProfileRoundedImage profile={user} size={64} />
        <Title4 numberOfLines={1} style={styles.name}>
          {name}
        </Title4>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${removeLabel}: ${name}`}
        hitSlop={12}
        onPress={onRemove}
        style={styles.remove}
      >
        <Icon name="Close" size={20} fill={mainTheme.colors.neutral_7} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 76, flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  remove: { padding: 8 },
});
