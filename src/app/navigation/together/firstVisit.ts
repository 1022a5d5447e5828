/** What people see before they have an account and a kitchen. */
export { PasswordlessEmailInput } from '#/features/accounts/emailCode/PasswordlessEmailInput';
export { PasswordlessVerifyCode } from '#/features/accounts/emailCode/PasswordlessVerifyCode';
export { ForgotPassword } from '#/features/accounts/password/ForgotPassword';
export { Login } from '#/features/accounts/password/Login';
export { SignUpInputAccount } from '#/features/accounts/password/SignUpInputAccount';
export { OnboardingNewUserExperience } from '#/features/onboarding/OnboardingNewUserExperience';
export { HowToImportRecipesScreen } from '#/features/onboarding/tutorial/HowToImportRecipesScreen';
export { AppOnboarding } from '#/features/onboarding/welcome/AppOnboarding';
