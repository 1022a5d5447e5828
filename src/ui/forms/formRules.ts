import type { RegisterOptions } from 'react-hook-form';

import type { TextKey } from '#/i18n';

import { getUsernameSlurError } from './usernameCheck';

/** Rules for the form library. Messages are keys of the texts unless a comment says otherwise. */
type RuleSets = Record<string, RegisterOptions>;

const EMAIL_PATTERN = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const USERNAME_PATTERN = /^(?=.*[A-Za-z])[A-Za-z0-9_-]+$/;

const key = (textKey: TextKey) => textKey;

export const SIGN_UP_FORM = {
  email: {
    required: key('AuthScreens.SignUp.FormRules.Email.Required'),
    pattern: { value: EMAIL_PATTERN, message: key('AuthScreens.SignUp.FormRules.Email.Error') },
  },
  password: {
    required: key('AuthScreens.SignUp.FormRules.Password.Required'),
    minLength: { value: 8, message: key('AuthScreens.SignUp.FormRules.Password.Error') },
  },
} satisfies RuleSets;

export const LOGIN_FORM = {
  email: {
    required: key('AuthScreens.Login.FormRules.Email.Required'),
    pattern: { value: EMAIL_PATTERN, message: key('AuthScreens.Login.FormRules.Email.Error') },
  },
  password: {
    required: key('AuthScreens.Login.FormRules.Password.Required'),
    minLength: { value: 1, message: key('AuthScreens.Login.FormRules.Password.Error') },
  },
} satisfies RuleSets;

export const RESET_PASSWORD_FORM = {
  email: {
    required: key('AuthScreens.ForgotPassword.FormRules.Email.Required'),
    pattern: {
      value: EMAIL_PATTERN,
      message: key('AuthScreens.ForgotPassword.FormRules.Email.Error'),
    },
  },
} satisfies RuleSets;

export const PASSWORDLESS_EMAIL_FORM = {
  email: {
    required: key('PasswordlessAuth.FormRules.Email.Required'),
    pattern: { value: EMAIL_PATTERN, message: key('PasswordlessAuth.FormRules.Email.Error') },
  },
} satisfies RuleSets;

export const SIGN_UP_NAME_FORM = {
  name: {
    required: key('AppOnboarding.Pages.CreateUsername.FormRules.Name.Required'),
    minLength: {
      value: 5,
      message: key('AppOnboarding.Pages.CreateUsername.FormRules.Name.MinLength'),
    },
    maxLength: {
      value: 20,
      message: key('AppOnboarding.Pages.CreateUsername.FormRules.Name.MaxLength'),
    },
    pattern: {
      value: USERNAME_PATTERN,
      message: key('AppOnboarding.Pages.CreateUsername.FormRules.Name.InvalidUsernameFormat'),
    },
    validate: (name: string) => getUsernameSlurError(name) ?? true,
  },
  privacyPolicyAccepted: {
    required: key('AppOnboarding.Pages.CreateUsername.FormRules.PrivacyPolicy.Required'),
  },
  termsOfUseAccepted: {
    required: key('AppOnboarding.Pages.CreateUsername.FormRules.TermsOfUse.Required'),
  },
} satisfies RuleSets;

/** The folder editor's fields, named as in the folder's record. Their messages are plain texts. */
export const EDIT_FOLDER_FIELDS = {
  name: {
    name: 'name',
    placeholder: key('EditFolder.FolderName'),
    rules: {
      required: 'Name is required',
      maxLength: { value: 30, message: 'Folder name cannot exceed 30 characters' },
    },
  },
  description: {
    name: 'description',
    placeholder: key('EditFolder.FolderDescription'),
    rules: {
      maxLength: { value: 400, message: 'Folder description cannot exceed 400 characters' },
    },
  },
  display_media: { name: 'display_media', placeholder: null },
  recipes: { name: 'recipes', placeholder: null },
} as const;
