/*
 * Shows the signed-in user's card, the stage their taste profile has reached, and a row for each
 * taste dimension. One live taste profile feeds both the stage and the rows, so the two agree on
 * whether it is locked. While it loads, the stage is left out and skeletons take the place of the
 * rows.
 */
import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { getTasteProfileLockState, useAuth } from '#/features/accounts';
import {
  getTasteBubbleConfing,
  getTasteScore,
  TASTE_DIMENSION_KEYS,
  useLiveTasteProfile,
} from '#/features/plates';
import { useTranslation } from '#/i18n';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { SafeAreaContainerView } from '#/ui/layout';
import { mainTheme } from '#/ui/theme';
import { UserProfileCard } from '../card/UserProfileCard';
import { useProfileCounts } from '../own/useProfileCounts';
import { TasteFlavorRow, TasteFlavorRowSkeleton } from './TasteFlavorRow';
import { TasteStage } from './TasteStage';

/** How the person likes their food, as far as their recipes tell. */
export function MyTasteProfileScreen() {
  const { t } = useTranslation();
  const userId = useAuth().user?.uid ?? '';
  const profile = useAppSelector(selectCurrentUserProfile);
  // Focus is read here as a hook, so the screen renders again when it comes to the front or leaves
  // it.
  const counts = useProfileCounts(userId, useIsFocused());
  const { tasteProfile, isLoading } = useLiveTasteProfile(userId);
  // A locked profile passes null to every row, even for a dimension that already has a score.
  const { isLocked } = getTasteProfileLockState(tasteProfile);

  // The name falls back with || and not ??, so an empty username also gives way to the name. Of
  // each bubble's settings, the keys are taken out for translation and the rest goes to the row as
  // its look.
  return (
    <SafeAreaContainerView>
      <UnseenTitle>{t('MyTasteProfile.Heading')}</UnseenTitle>
      <GoBackHeader title="" type="title_left" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <UserProfileCard
          {...counts}
          uid={userId}
          displayName={profile?.username || profile?.name || ''}
          profilePhoto={profile?.profile_photo}
          isOwnProfile
        />
        <View style={styles.gap} />
        {!isLoading && <TasteStage tasteProfile={tasteProfile} />}
        <View style={styles.rows}>
          {isLoading
            ? TASTE_DIMENSION_KEYS.map((key) => <TasteFlavorRowSkeleton key={key} />)
            : getTasteBubbleConfing(mainTheme).map(({ key, labelKey, descriptionKey, ...look }) => (
                <TasteFlavorRow
                  key={key}
                  {...look}
                  label={t(labelKey)}
                  subtitle={t(descriptionKey)}
                  value={isLocked ? null : getTasteScore(tasteProfile, key)}
                  isValueAnimated
                  isProgressAnimated
                />
              ))}
        </View>
      </ScrollView>
    </SafeAreaContainerView>
  );
}

/**
 * The 24 at the sides equals the margin of the stage's card and the padding of its note, so the
 * rows line up with both.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 40 },
  gap: { height: 20 },
  rows: { gap: 12, paddingHorizontal: 24 },
});
