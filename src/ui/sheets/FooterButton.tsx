import { ActionButton } from '#/ui/buttons/ActionButton';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { DynamicAsyncButton } from '#/ui/loading/DynamicAsyncButton';
import type { AsyncButtonStatus } from '#/ui/loading/useOutcomeMark';

export type FooterButtonProps = {
  type?: 'default' | 'under_line' | 'dynamic_async';
  text?: string;
  onPress?: () => void;
  /** For "dynamic_async". */
  status?: AsyncButtonStatus;
  onSuccess?: () => void;
  /** These are for "default". */
  disabled?: boolean;
  width?: number;
  height?: number;
};

/** The right-hand control of a sheet's footer. */
export function FooterButton({
  type = 'default',
  text = '',
  onPress,
  status = 'idle',
  onSuccess,
  ...size
}: FooterButtonProps) {
  switch (type) {
    case 'under_line':
      return <UnderLineTextButton title={text} onPress={onPress} />;
    case 'dynamic_async':
      return (
        <DynamicAsyncButton
          type="large"
          text={text}
          status={status}
          onPress={onPress}
          onSuccess={onSuccess}
        />
      );
    case 'default':
      return <ActionButton type="action_black" title={text} onPress={onPress} {...size} />;
  }
}
