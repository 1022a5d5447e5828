/*
 * Keeps the typed text and the last code sent, while the parent owns the request and hands its
 * state back through props. The field's own button and the bottom button both lead to submit,
 * which passes the code to onSubmitPress; the bottom button calls onNextPress when there is
 * nothing new to send. Once a code is accepted, the field is locked and the skip button goes.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ReferralErrorCode } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';
import { TextButton } from '#/ui/buttons/TextButton';
import { StyledPadding } from '#/ui/layout';
import { mainTheme } from '#/ui/theme';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { OnboardingTextInput } from './OnboardingTextInput';
import { ReferralOutcome } from './ReferralOutcome';

/**
 * Limits the field from both sides and is also the test in goOn, so the two ways of sending agree
 * on when a code is whole.
 */
const CODE_LENGTH = 6;

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  pagesCount?: number;
  /** Now or before: each person uses one code. */
  isCodeSubmittedSuccessfully: boolean;
  errorCode?: ReferralErrorCode;
  isLoading: boolean;
  referrerUsername?: string;
  /**
   * Shown in place of the typed text, so an accepted code still appears after a remount, when
   * typed starts out empty again.
   */
  submittedReferralCode?: string;
  onBackPress: () => void;
  onNextPress: () => void;
  onSkipPress: () => void;
  onSubmitPress: (code: string) => void;
};

/** Takes the code of whoever has recommended the app, if somebody has. */
export function PageReferralCode({
  pageIndex,
  previousPageIndex,
  pagesCount = ONBOARDING_PAGES.length,
  isCodeSubmittedSuccessfully,
  errorCode,
  isLoading,
  referrerUsername,
  submittedReferralCode,
  onBackPress,
  onNextPress,
  onSkipPress,
  onSubmitPress,
}: Props) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState('');
  // Kept even when the code is refused, so that goOn can tell an old code from a new one. After a
  // refused 'AB12CD', pressing the bottom button again goes on, but changing the text to 'AB12CE'
  // makes it send once more.
  const [sent, setSent] = useState('');

  function submit(code: string) {
    // A second tap would find the code used already.
    if (isLoading) return;
    setSent(code);
    onSubmitPress(code);
  }

  /** Takes a code along that nobody has sent yet; one that was refused holds nobody up. */
  function goOn() {
    // An unfinished code such as 'AB1' doesn't count as waiting: it is left behind and the page
    // goes on.
    const isWaiting = typed.length === CODE_LENGTH && typed !== sent;
    if (isWaiting && !isCodeSubmittedSuccessfully) submit(typed);
    else onNextPress();
  }

  // With keyboardShouldPersistTaps set to "handled", a tap on a button inside the scroll view
  // works while the keyboard is open; by default the first tap would only close the keyboard.
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={pagesCount}
      title={t('AppOnboarding.Pages.ReferralCode.Title')}
      subtitle={t('AppOnboarding.Pages.ReferralCode.Subtitle')}
      onBackPress={onBackPress}
    >
      <KeyboardAwareScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <StyledPadding height={68} />
        <OnboardingTextInput
          placeholder={t('AppOnboarding.Pages.ReferralCode.InputField.Placeholder')}
          submitButtonText={t('AppOnboarding.Pages.ReferralCode.InputField.ButtonSubmit')}
          value={submittedReferralCode ?? typed}
          onChangeText={setTyped}
          onSubmit={submit}
          editable={!isCodeSubmittedSuccessfully}
          minLength={CODE_LENGTH}
          maxLength={CODE_LENGTH}
          autoCapitalize="characters"
        />
        <StyledPadding height={28} />
        <ReferralOutcome
          isAccepted={isCodeSubmittedSuccessfully}
          errorCode={errorCode}
          referrerUsername={referrerUsername}
        />
      </KeyboardAwareScrollView>
      <BottomButton
        text={t('AppOnboarding.Pages.ReferralCode.ButtonNext')}
        isLoading={isLoading}
        onPress={goOn}
      />
      {!isCodeSubmittedSuccessfully && (
        <>
          <StyledPadding height={6} />
          <TextButton
            title={t('AppOnboarding.Pages.ReferralCode.ButtonSkip')}
            color={mainTheme.colors.neutral_7}
            height={48}
            style={styles.skip}
            onPress={onSkipPress}
          />
        </>
      )}
    </BasePage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24 },
  skip: { alignSelf: 'center' },
});
