/*
 * Renders the password field of a form, with an eye button that shows or hides what was typed. The
 * value itself belongs to the form behind `control`.
 */
import { useState } from 'react';
import type { Control, RegisterOptions } from 'react-hook-form';
import { useTranslation } from '#/i18n';
import { IconButton } from '#/ui/icon/IconButton';
import { FormTextInput } from '../auth/FormTextInput';
import type { EmailAndPassword } from './EmailPasswordFormWithContext';

type Props = {
  control: Control<EmailAndPassword>;
  rules: RegisterOptions;
  isBigTitle: boolean;
  errorMessage?: string;
  /**
   * Tells the system's autofill whether to offer a fresh password or fill in a saved one.
   */
  isNewPassword: boolean;
  onSubmitEditing: () => void;
};

export function PasswordInput({ isNewPassword, ...field }: Props) {
  const { t } = useTranslation();
  // Starts hidden at each mount. While true, the icon is the struck-out eye but the label says
  // "Show": the icon gives the state, the label what a press does.
  const [isHidden, setIsHidden] = useState(true);
  const title = t('AuthScreens.InputFields.Password');
  return (
    <FormTextInput
      {...field}
      name="password"
      title={title}
      placeholder={title}
      secureTextEntry={isHidden}
      returnKeyType="done"
      autoCorrect={false}
      autoComplete={isNewPassword ? 'new-password' : 'current-password'}
      rightComponent={
        <IconButton
          name={isHidden ? 'EyeSlash' : 'Eye'}
          accessibilityLabel={t(`Common.Controls.${isHidden ? 'Show' : 'Hide'}Password`)}
          size={24}
          hitSlop={12}
          onPress={() => setIsHidden(!isHidden)}
        />
      }
    />
  );
}
