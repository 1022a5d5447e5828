import {
  type Control,
  type FieldPath,
  type FieldValues,
  type RegisterOptions,
  useController,
} from 'react-hook-form';
import { type TextKey, useTranslation } from '#/i18n';
import { TitledTextInput, type TitledTextInputProps } from './TitledTextInput';

type Props<Values extends FieldValues> = TitledTextInputProps & {
  control: Control<Values>;
  name: FieldPath<Values>;
  /** Their messages are text keys. */
  rules: RegisterOptions;
};

/** A field of a form: the message of a broken rule comes before the given one. */
export function FormTextInput<Values extends FieldValues>({
  control,
  name,
  rules,
  errorMessage,
  ...input
}: Props<Values>) {
  const { t } = useTranslation();
  const { field, fieldState } = useController({ control, name, rules: rules as object });
  const { value, onChange, onBlur, ref } = field;
  const broken = fieldState.error?.message;
  return (
    <TitledTextInput
      {...input}
      ref={ref}
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      errorMessage={broken ? t(broken as TextKey) : errorMessage}
    />
  );
}
