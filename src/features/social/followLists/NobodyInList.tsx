/*
 * Fills the place of a follow list without rows, in a different way for each tab. Followers get
 * two centred lines of text and no button, while the other tab gets the banner, whose button calls
 * `onFindFriends`, and a line below it.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Title4, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { FriendsPlatesEmptyBanner } from '../friendsPlates/FriendsPlatesEmptyBanner';

type Props = { tab: 'following' | 'followers'; onFindFriends: () => void };

export function NobodyInList({ tab, onFindFriends }: Props) {
  const { t } = useTranslation();
  if (tab === 'followers') {
    return (
      <View style={[styles.place, styles.centred]}>
        <Title4 style={styles.text}>{t('Friends.EmptyFollowersTitle')}</Title4>
        <Title6 style={styles.text}>{t('Friends.EmptyFollowersSubtitle')}</Title6>
      </View>
    );
  }
  return (
    <View style={styles.place}>
      <FriendsPlatesEmptyBanner
        title={t('Social.FriendsPlates.EmptyTitle')}
        ctaLabel={t('Friends.FindFriendsCta')}
        onPress={onFindFriends}
      />
      <Title6 style={[styles.text, styles.below]}>{t('Friends.EmptyFollowingTitle')}</Title6>
    </View>
  );
}

/**
 * `centred` keeps the 16 above from `place` and adds 160 below, which moves its text up by 72 from
 * the true middle.
 */
const styles = StyleSheet.create({
  place: { paddingTop: 16, paddingHorizontal: 18 },
  centred: { flex: 1, justifyContent: 'center', gap: 8, paddingBottom: 160 },
  text: { textAlign: 'center', color: mainTheme.colors.neutral_7 },
  below: { marginTop: 16 },
});
