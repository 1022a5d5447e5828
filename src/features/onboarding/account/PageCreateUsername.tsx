import { useState } from 'react';
import { useController, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { TitledTextInput } from '#/features/accounts';
import { type TextKey, useTranslation } from '#/i18n';
import { KeyboardAwareScrollView, KeyboardStickyView } from '#/platform/screen/keyboardViews';
import { TextButton } from '#/ui/buttons/TextButton';
import { SIGN_UP_NAME_FORM } from '#/ui/forms/formRules';
import { StyledLine, StyledPadding } from '#/ui/layout';
import { Body4, Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { useUsernameSaving } from './useUsernameSaving';

const { colors } = mainTheme;
const LONGEST = SIGN_UP_NAME_FORM.name.maxLength.value;

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  pagesCount?: number;
  onBackPress: () => void;
  onComplete: () => void;
};

/** Asks for the name by which friends find a person. */
export function PageCreateUsername({
  pageIndex,
  previousPageIndex,
  pagesCount = ONBOARDING_PAGES.length,
  onBackPress,
  onComplete,
}: Props) {
  const { t } = useTranslation();
  const profile = useAppSelector(selectCurrentUserProfile);
  // A message stays until the next attempt, so that nobody is corrected while they type.
  const { control, handleSubmit, setError, clearErrors } = useForm({
    // The profile may arrive after the page.
    values: { name: profile?.username ?? '' },
    resetOptions: { keepDirtyValues: true },
    reValidateMode: 'onSubmit',
  });
  const { field, fieldState } = useController({
    control,
    name: 'name',
    rules: SIGN_UP_NAME_FORM.name,
  });
  /** The name could not be kept, whatever it is: the settings offer it again. */
  const [canSkip, setCanSkip] = useState(false);
  const { save, isSaving } = useUsernameSaving((problem) => {
    setError('name', { message: `AppOnboarding.Pages.CreateUsername.${problem}` });
    setCanSkip(problem === 'ErrorUnknown');
  });
  const submit = handleSubmit(async ({ name }) => {
    if (await save(name)) onComplete();
  });

  function type(text: string) {
    field.onChange(text.toLowerCase());
    if (!text) clearErrors('name');
  }

  const message = fieldState.error?.message;
  const count = field.value.length;
  const counter = `${count}/${LONGEST} ${t('AppOnboarding.Pages.CreateUsername.NameLengthCounter')}`;
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={pagesCount}
      title={t('AppOnboarding.Pages.CreateUsername.Title')}
      onBackPress={onBackPress}
    >
      <StyledPadding height={46} />
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <TitledTextInput
          ref={field.ref}
          title={t('AppOnboarding.Pages.CreateUsername.NameInputField.Title')}
          placeholder={t('AppOnboarding.Pages.CreateUsername.NameInputField.Placeholder')}
          value={field.value}
          onChangeText={type}
          onBlur={field.onBlur}
          onSubmitEditing={submit}
          editable={!isSaving}
          autoCorrect={false}
          spellCheck={false}
          errorMessage={message && t(message as TextKey)}
        />
        <StyledPadding height={12} />
        <Body4
          aria-hidden={count <= LONGEST}
          style={[styles.count, count > LONGEST && styles.over]}
        >
          {counter}
        </Body4>
        <StyledLine />
        <StyledPadding height={12} />
        <Subtitle3>{t('AppOnboarding.Pages.CreateUsername.Subtitle')}</Subtitle3>
      </KeyboardAwareScrollView>
      <KeyboardStickyView>
        <BottomButton
          text={t('AppOnboarding.Pages.CreateUsername.ButtonNext')}
          isLoading={isSaving}
          onPress={submit}
        />
        {canSkip && !isSaving && (
          <TextButton
            title={t('AppOnboarding.Pages.ReferralCode.ButtonSkip')}
            color={colors.neutral_7}
            height={48}
            style={styles.skip}
            onPress={onComplete}
          />
        )}
      </KeyboardStickyView>
    </BasePage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24 },
  // It keeps its place while it has nothing to say.
  count: { marginBottom: 8, color: 'transparent' },
  skip: { alignSelf: 'center' },
  over: { color: colors.error_2 },
});
