import { type ComponentProps, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native-gesture-handler';

import { TextInputBottomSheet } from '#/ui/text';

import { InputLabel } from './InputLabel';
import { StyledTextContainer } from './StyledTextContainer';

type Props = Omit<ComponentProps<typeof TextInputBottomSheet>, 'ref'> & {
  title?: string;
  /** Gives the input the focus when it turns true and takes it away when it turns false. */
  setFocus?: boolean;
};

/** A labelled text input for sheets. With a state and an error message: `ValidationBottomSheetTextInput`. */
export function CustomBottomSheetTextInput({ title, setFocus, ...input }: Props) {
  const field = useRef<TextInput>(undefined);

  useEffect(() => {
    if (setFocus === undefined) return;
    if (setFocus) field.current?.focus();
    else field.current?.blur();
  }, [setFocus]);

  return (
    <StyledTextContainer>
      {!!title && <InputLabel title={title} />}
      <TextInputBottomSheet
        accessibilityLabel={title}
        submitBehavior="blurAndSubmit"
        {...input}
        ref={field}
      />
    </StyledTextContainer>
  );
}
