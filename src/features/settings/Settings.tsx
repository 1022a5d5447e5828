import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAuth } from '#/features/accounts';
import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';
import { SettingsMenuSection } from '#/ui/menus/SettingsMenuSection';
import { useBottomSheetCleanup } from '#/ui/sheets/useBottomSheetCleanup';
import { AboutUsBottomSheet } from './AboutUsBottomSheet';
import { ContactUsBottomSheet } from './ContactUsBottomSheet';
import { LifetimeSavingsCard } from './LifetimeSavingsCard';
import { LogOutButton } from './LogOutButton';
import { menuFor } from './menuSections';
import { useReviewCount } from './useReviewCount';

export function Settings() {
  const { user, isSuperAdmin } = useAuth();
  const reviewCount = useReviewCount(user?.uid);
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
        <SettingsMenuSection menuSections={menuFor({ isSuperAdmin, reviewCount })} />
        <StyledPadding height={20} />
        <LogOutButton />
      </ScrollView>
      <ContactUsBottomSheet />
      <AboutUsBottomSheet />
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 24 } });
