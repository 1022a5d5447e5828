/*
 * Loads a few facts about a user by uid and lists them in rows under the impersonation dialogue.
 * The three sources are read together when the panel mounts or the uid changes, and the state
 * moves from the loading texts to either the loaded ones or all unknown. The UID row comes
 * straight from the prop, so it can be read at once.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body4, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { fetchUserPreferences } from '../preferences/preferencesDocument';
import { getUserReferralStatsFromFirestore } from '../referrals/referralCodes';
import { fetchUser } from '../users/userRecords';

const UNKNOWN = 'Unknown';

type Details = { recipeCount: string; referralsCompleted: string; country: string };

const LOADING: Details = {
  recipeCount: 'Loading...',
  referralsCompleted: 'Loading...',
  country: 'Loading...',
};
const FAILED: Details = { recipeCount: UNKNOWN, referralsCompleted: UNKNOWN, country: UNKNOWN };

/** What helps to see whether this is the right person. */
export function ImpersonationDetails({ uid }: { uid: string | undefined }) {
  // Without a uid the effect loads nothing, so the rows must start out as unknown instead of
  // loading for ever.
  const [details, setDetails] = useState(uid ? LOADING : FAILED);

  useEffect(() => {
    if (!uid) return;
    // Each run of the effect has its own flag. After a change of uid or an unmount, a late answer
    // of the earlier run is dropped.
    let isWanted = true;
    const show = (loaded: Details) => isWanted && setDetails(loaded);
    loadDetails(uid).then(show, () => show(FAILED));
    return () => {
      isWanted = false;
    };
  }, [uid]);

  const rows = [
    ['UID', uid ?? UNKNOWN],
    ['Recipe count', details.recipeCount],
    ['Referrals completed', details.referralsCompleted],
    ['Country', details.country],
  ];
  return (
    <View style={styles.panel}>
      {rows.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Title6>{label}</Title6>
          <Body4 style={styles.value}>{value}</Body4>
        </View>
      ))}
    </View>
  );
}

async function loadDetails(uid: string): Promise<Details> {
  // One failed read rejects the whole, and then all three loaded rows say unknown.
  const [user, referrals, preferences] = await Promise.all([
    fetchUser(uid),
    getUserReferralStatsFromFirestore(uid),
    // Not the reader that makes a missing document: nothing can be written in such a session.
    fetchUserPreferences({ userUid: uid }),
  ]);
  // A recipe count of 0 is shown as 0, and only a missing one is unknown. Missing referral stats
  // count as 0, and an empty country is unknown.
  return {
    recipeCount: user?.total_recipes_count?.toString() ?? UNKNOWN,
    referralsCompleted: referrals?.referrals_completed.toString() ?? '0',
    country: preferences.preferredRecipeCostCountryAlpha2 || UNKNOWN,
  };
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: mainTheme.colors.neutral_1,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  // An id has no blank to break at.
  value: { flexShrink: 1, minWidth: 0, textAlign: 'right' },
});
