/*
 * Puts the settings page together from the savings card, the menu, the log-out button and two
 * sheets. The review count and the profile visibility are fetched through useAtEachVisit and go,
 * with the admin flag, to menuFor, which gives the sections of the menu. The sheets sit beside the
 * scroll view, not in it, and each opens under its own name.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fetchUserReviewCount } from '#/core/reviews/reading';
import { getUserProfileVisibility, useAuth } from '#/features/accounts';
import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';
import { SettingsMenuSection } from '#/ui/menus/SettingsMenuSection';
import { useBottomSheetCleanup } from '#/ui/sheets/useBottomSheetCleanup';
import { AboutUsBottomSheet } from './AboutUsBottomSheet';
import { ContactUsBottomSheet } from './ContactUsBottomSheet';
import { LifetimeSavingsCard } from './LifetimeSavingsCard';
import { LogOutButton } from './LogOutButton';
import { menuFor } from './menuSections';
import { useAtEachVisit } from './useAtEachVisit';

export function Settings() {
  const { isSuperAdmin } = useAuth();
  const reviewCount = useAtEachVisit(fetchUserReviewCount);
  const visibility = useAtEachVisit(getUserProfileVisibility);
  // Added to the bottom padding of the content, so that the log-out button can be scrolled clear
  // of the screen's edge: an inset of 34 gives 34 + 97 = 131.
  const { bottom } = useSafeAreaInsets();
  useBottomSheetCleanup();

  return (
    <SafeAreaContainerView omitTopPadding>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 97 }]}
      >
        <StyledPadding height={24} />
        <LifetimeSavingsCard />
        <StyledPadding height={28} />
        <SettingsMenuSection menuSections={menuFor({ isSuperAdmin, reviewCount, visibility })} />
        <StyledPadding height={20} />
        <LogOutButton />
      </ScrollView>
      <ContactUsBottomSheet />
      <AboutUsBottomSheet />
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 24 } });
