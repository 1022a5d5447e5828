import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { mainTheme } from '#/ui/theme';
import { SaveYourProgress } from './account/SaveYourProgress';
import { FadingPage } from './controller/FadingPage';
import { OnboardingPageView } from './controller/OnboardingPageView';
import { pageOf } from './controller/state';
import { gateIndexOf } from './controller/steps';
import { useOnboardingController } from './controller/useOnboardingController';
import { getOnboardingPagesForVariant } from './pages';

/** The first-run pages, one after the other, with the sign-in somewhere among them. */
export function OnboardingNewUserExperience() {
  const { t } = useTranslation();
  const { controller, state } = useOnboardingController();
  const { variant, place } = state;
  if (!state.isReady) return <View style={styles.screen} />;

  const gateIndex = gateIndexOf(variant);
  return (
    <View style={styles.screen}>
      <FadingPage key={place.isGateOpen ? 'gate' : pageOf(state)}>
        {place.isGateOpen ? (
          <SaveYourProgress
            isInline
            pageIndex={gateIndex}
            previousPageIndex={gateIndex - 1}
            pagesCount={getOnboardingPagesForVariant(variant).length}
            onClose={controller.moveBackOnePage}
            onAuthenticated={controller.closeGate}
          />
        ) : (
          <OnboardingPageView controller={controller} state={state} />
        )}
      </FadingPage>
      <DialogueModal
        visible={state.isAskingToStartOver}
        title={t('AppOnboarding.Pages.GoBackToAuth.Title')}
        body={t('AppOnboarding.Pages.GoBackToAuth.Body')}
        primaryButtonText={t('AppOnboarding.Pages.GoBackToAuth.ButtonContinue')}
        primaryButtonAction={controller.keepGoing}
        secondaryButtonText={t('AppOnboarding.Pages.GoBackToAuth.ButtonGoBack')}
        secondaryButtonAction={controller.startOver}
        onBack={controller.keepGoing}
        startsAtPrimary
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.background },
});
