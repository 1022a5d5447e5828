/*
 * Shows one onboarding page at a time and connects its buttons to the controller. The variant and
 * place in the state name the page, the switch builds it, and the component keeps no state of its
 * own. A choice goes to the controller through answer() and comes back as a prop with the next
 * state. Where an answer is also saved, saveAnswer() follows answer(), and the move comes last.
 * Variant B uses the same page components as A, with some buttons and wording changed.
 */
import { UserPreferenceGoal } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { PageCreateUsername } from '../account/PageCreateUsername';
import { PageReferralCode } from '../account/PageReferralCode';
import { browserDemoRecipeId } from '../demoImport/demoRecipe';
import { autoImportDemoRecipeInBackground } from '../demoImport/importRoads';
import { PageHowToCreateGroceryLists } from '../education/PageHowToCreateGroceryLists';
import { PageHowToSeeFriendsRecipes } from '../education/PageHowToSeeFriendsRecipes';
import { PageHowToShareFolders } from '../education/PageHowToShareFolders';
import { PageMoneySavingWithTavo } from '../education/PageMoneySavingWithTavo';
import { PageRecipesAreMeantToBeShared } from '../education/PageRecipesAreMeantToBeShared';
import { PageYouAreInGoodCompany } from '../education/PageYouAreInGoodCompany';
import { PageImportRecipesFromAnywhere } from '../importPages/PageImportRecipesFromAnywhere';
import { PageImportRecipesGuideIntro } from '../importPages/PageImportRecipesGuideIntro';
import { getOnboardingPagesForVariant } from '../pages';
import { PageNotificationsPermission } from '../permissions/PageNotificationsPermission';
import { PageHowOldAreYou } from '../questions/PageHowOldAreYou';
import { PageTasteProfileTeaser } from '../questions/PageTasteProfileTeaser';
import { PageWhatAreYourGoals } from '../questions/PageWhatAreYourGoals';
import { PageWhereDoYouSaveRecipes } from '../questions/PageWhereDoYouSaveRecipes';
import { PageWhoDoYouShareRecipesWith } from '../questions/PageWhoDoYouShareRecipesWith';
import { PageRateUs } from '../rating/PageRateUs';
import { PageTestimonial } from '../rating/PageTestimonial';
import { PageHowToImportRecipes } from '../tutorial/PageHowToImportRecipes';
import type { OnboardingController } from './OnboardingController';
import { type OnboardingState, pageOf } from './state';

/**
 * The hook useOnboardingController returns both. Rendering reads the `state` snapshot, and
 * `controller` serves only for what the buttons do.
 */
type Props = { controller: OnboardingController; state: OnboardingState };

/** What each first-run page is given, and what its buttons do. */
export function OnboardingPageView({ controller, state }: Props) {
  const { t } = useTranslation();
  const { variant, place, answers, referral } = state;
  // `source` stays undefined until the question has been answered, so the pages below must cope
  // with that.
  const { saveRecipesFrom: source, goals } = answers;
  const isB = variant === 'B';
  const pagesCount = getOnboardingPagesForVariant(variant).length;
  // The previous index is a neighbour of the current one, not the page last seen: one less after
  // going forward, one more after going back. The bar slides from there.
  const progress = { pageIndex: place.index, previousPageIndex: place.previousIndex };
  // The functions are handed over detached from the controller, so they must work without being
  // called as its methods.
  const steps = {
    onBackPress: controller.moveBackOnePage,
    onNextPress: controller.moveForwardOnePage,
  };
  // An index outside the variant's list yields 'ReferralCode', so a page is found even then.
  const page = pageOf(state);

  // There is no default case: a page name added to OnboardingPage needs its own case here, or the
  // function ends without returning an element.
  switch (page) {
    case 'Testimonial':
      return <PageTestimonial {...progress} {...steps} />;
    case 'WhereDoYouSaveRecipes':
      return (
        <PageWhereDoYouSaveRecipes
          {...progress}
          pagesCount={pagesCount}
          selectedOption={source}
          hideNextButton={isB}
          onBackPress={steps.onBackPress}
          onNextPress={() => {
            // Only the name of the answer goes along, so its value must have reached the
            // controller through answer() before.
            controller.saveAnswer('saveRecipesFrom');
            controller.moveForwardOnePage();
          }}
          onOptionPress={(saveRecipesFrom) => {
            triggerHaptic();
            controller.answer({ saveRecipesFrom });
            // In variant A a tap only marks the option, and the person can still change it before
            // pressing Next. Variant B hides Next, so the tap itself has to save and move on;
            // without the lines below nobody would get past this page by its options.
            if (!isB) return;
            controller.saveAnswer('saveRecipesFrom');
            controller.moveForwardOnePage();
          }}
        />
      );
    case 'ImportRecipesGuideIntro':
      return <PageImportRecipesGuideIntro {...progress} {...steps} selectedOption={source} />;
    case 'ImportFromAnywhere':
      return (
        <PageImportRecipesFromAnywhere
          {...progress}
          selectedOption={source}
          staticRecipeId={browserDemoRecipeId()}
          onBackPress={steps.onBackPress}
          onNextPress={() => {
            // Moving on from here counts as having got a recipe. hasProgressed doesn't look at
            // this field, so it is the change of page that gives the phone something to remember.
            controller.change({ hasImportedRecipe: true });
            controller.moveForwardOnePage();
          }}
        />
      );
    case 'HowToImportRecipes':
      return (
        <PageHowToImportRecipes
          {...progress}
          pagesCount={pagesCount}
          selectedOption={source}
          onBackPress={steps.onBackPress}
          onNextPress={() => {
            // Only these two sources go to the background import. Any other one, and also no
            // answer at all, takes the plain step forward.
            if (source === 'Instagram' || source === 'Tiktok') {
              // No step forward is called in this branch. The helper gets the controller, so look
              // there before adding a move here, or a page could be passed over.
              autoImportDemoRecipeInBackground(controller, source);
            } else {
              controller.moveForwardOnePage();
            }
          }}
        />
      );
    // Next only moves on here, without saveAnswer(). Correspondingly, mergeAnswers in start.ts
    // takes this answer from the progress on the phone and not from the account.
    case 'WhoDoYouShareRecipesWith':
      return (
        <PageWhoDoYouShareRecipesWith
          {...progress}
          {...steps}
          selectedOption={answers.shareRecipesWith}
          onOptionPress={(shareRecipesWith) => {
            triggerHaptic();
            controller.answer({ shareRecipesWith });
          }}
        />
      );
    // This page gets no progress indexes, and in variant A the undefined override leaves the
    // subtitle to the page itself.
    case 'RecipesAreMeantToBeShared':
      return (
        <PageRecipesAreMeantToBeShared
          {...steps}
          subtitleOverride={
            isB ? t('AppOnboarding.Pages.RecipesAreMeantToBeShared.SubtitleVariantB') : undefined
          }
        />
      );
    case 'HowToShareFolders':
      return <PageHowToShareFolders {...progress} {...steps} />;
    case 'HowToCreateGroceryLists':
      return <PageHowToCreateGroceryLists {...progress} {...steps} />;
    case 'HowToSeeFriendsRecipes':
      return <PageHowToSeeFriendsRecipes {...progress} {...steps} />;
    case 'WhatAreYourGoals':
      return (
        <PageWhatAreYourGoals
          {...progress}
          selectedOptions={goals}
          onBackPress={steps.onBackPress}
          onNextPress={() => {
            // Saving waits for Next, so ticking and unticking goals doesn't save each step in
            // between.
            controller.saveAnswer('goals');
            controller.moveForwardOnePage();
          }}
          onOptionPress={(goal) => {
            triggerHaptic();
            // A tap toggles. With ['TrackRecipes'] chosen, 'SaveTimeAndMoney' is added at the end;
            // tapping 'TrackRecipes' again then leaves ['SaveTimeAndMoney']. Both ways build a new
            // array and leave the one in the state untouched.
            const others = goals.filter((chosen) => chosen !== goal);
            controller.answer({ goals: goals.includes(goal) ? others : [...goals, goal] });
          }}
          onSelectAllPress={() => {
            triggerHaptic();
            // Replaces the choice with the full list. A second press chooses the same list again
            // and doesn't clear it.
            controller.answer({ goals: Object.values(UserPreferenceGoal) });
          }}
        />
      );
    case 'YouAreInGoodCompany':
      return <PageYouAreInGoodCompany {...steps} />;
    // In variant B this page comes right behind the sign-in gate, at index 2, and somebody with an
    // account may even begin here, so it gets no back handler. The phone's own back button is
    // handled in useOnboardingController and isn't affected by this.
    case 'TasteProfileTeaser':
      return (
        <PageTasteProfileTeaser
          {...progress}
          pagesCount={pagesCount}
          onBackPress={isB ? undefined : steps.onBackPress}
          onNextPress={steps.onNextPress}
        />
      );
    case 'RateUs':
      return <PageRateUs {...progress} {...steps} />;
    // Next asks for the permission instead of moving on directly, and the page shows as loading
    // while isAskingForPush is set.
    case 'NotificationsPermission':
      return (
        <PageNotificationsPermission
          {...progress}
          pagesCount={pagesCount}
          useVariantBCopy={isB}
          isLoading={state.isAskingForPush}
          onBackPress={steps.onBackPress}
          onNextPress={controller.askForPush}
        />
      );
    case 'MoneySavingwithTavo':
      return <PageMoneySavingWithTavo {...progress} {...steps} />;
    // No back handler is passed here. Saving the age and completing the page are reported
    // separately: isAgeSaved is what lets stepForward pass over this page, while onComplete does
    // the moving.
    case 'HowOldAreYou':
      return (
        <PageHowOldAreYou
          {...progress}
          pagesCount={pagesCount}
          selectedOption={answers.ageRange}
          onOptionPress={(ageRange) => {
            triggerHaptic();
            controller.answer({ ageRange });
          }}
          onAgeSaved={controller.noteAgeSaved}
          onComplete={steps.onNextPress}
        />
      );
    case 'CreateUsername':
      return (
        <PageCreateUsername
          {...progress}
          pagesCount={pagesCount}
          onBackPress={steps.onBackPress}
          onComplete={steps.onNextPress}
        />
      );
    // The last page: stepForward stays on it, so both Next and Skip call finish. The page also
    // shows as loading while finishing, which can take seconds when a server is slow.
    case 'ReferralCode':
      return (
        <PageReferralCode
          {...progress}
          pagesCount={pagesCount}
          isCodeSubmittedSuccessfully={referral.isAccepted}
          errorCode={referral.errorCode}
          isLoading={referral.isLoading || state.isFinishing}
          referrerUsername={referral.referrerName}
          submittedReferralCode={referral.code}
          onBackPress={steps.onBackPress}
          onNextPress={controller.finish}
          onSkipPress={controller.finish}
          onSubmitPress={controller.submitReferralCode}
        />
      );
  }
}
