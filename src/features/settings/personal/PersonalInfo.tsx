import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { AnalyticsEventName, FeatureName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { hasDisplayableUserProfileBio } from '#/core/profile/bio';
import { type PlainSheetName, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { SafeAreaContainerView } from '#/ui/layout';
import { Title1, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BioBottomSheet } from './BioBottomSheet';
import { InfoNameBottomSheet } from './InfoNameBottomSheet';
import { ProfileCard, ProfileRow } from './ProfileCard';
import { ProfilePhoto } from './ProfilePhoto';
import { ResetPasswordRow } from './ResetPasswordRow';
import { UsernameBottomSheet } from './UsernameBottomSheet';

// In English in every app language.
const ACCOUNT_HEADING = 'Account Management';
const DELETE_ACCOUNT = 'Delete Account';

export function PersonalInfo() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectCurrentUserProfile);
  const { user } = useAuth();
  const { name, username, bio } = profile ?? {};
  // Others may read the profile, so it needn't hold these; the session knows them.
  const email = profile?.email || user?.email;
  const providers = profile?.providers ?? user?.providerData.map(({ providerId }) => providerId);
  const firstName = name ? name.split(' ')[0] : t('Settings.Account.PersonalInfo.Chef');
  const greeting = `${t('Settings.Account.PersonalInfo.Hello')}, ${firstName}`;
  const open = (sheet: PlainSheetName) => () => dispatch(setActiveSheet({ sheet }));

  return (
    <SafeAreaContainerView omitTopPadding>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ProfilePhoto profile={profile} />
        <Title1 style={styles.greeting}>{greeting}</Title1>
        <ProfileCard>
          <ProfileRow
            label={t('Settings.Account.PersonalInfo.YourName')}
            title={name || t('Settings.Account.PersonalInfo.YourName')}
            iconName="PersonalInfo"
            onPress={open('PERSONALINFONAME')}
          />
          <ProfileRow
            label={t('Settings.Account.PersonalInfo.YourUsername')}
            title={username || t('Settings.Account.PersonalInfo.YourUsername')}
            iconName="At"
            onPress={open('USERNAME')}
          />
          <ProfileRow
            label={t('Settings.Account.PersonalInfo.YourBio')}
            title={
              hasDisplayableUserProfileBio(bio) ? bio : t('Settings.Account.PersonalInfo.YourBio')
            }
            iconName="Notes"
            onPress={open('BIO')}
          />
          <ProfileRow
            label={t('Settings.Account.PersonalInfo.YourEmail')}
            title={email || t('Settings.Account.PersonalInfo.YourEmail')}
            iconName="Envelope"
          />
          {email && providers?.includes('password') && <ResetPasswordRow email={email} />}
        </ProfileCard>
        <Title3 accessibilityRole="header" style={styles.heading}>
          {ACCOUNT_HEADING}
        </Title3>
        <ProfileCard>
          <ProfileRow
            title={DELETE_ACCOUNT}
            color={mainTheme.colors.error_2}
            onPress={() => {
              trackEvent(AnalyticsEventName.BUTTON_CLICKED, {
                feature_name: FeatureName.DELETE_ACCOUNT_NAVIGATION,
              });
              navigate(SCREENS.SETTINGS.DELETE_ACCOUNT);
            }}
          />
        </ProfileCard>
      </ScrollView>
      <InfoNameBottomSheet />
      <UsernameBottomSheet />
      <BioBottomSheet />
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, paddingTop: 24, paddingHorizontal: 24, paddingBottom: 80 },
  greeting: { textAlign: 'center' },
  heading: { marginTop: 20, marginBottom: -4 },
});
