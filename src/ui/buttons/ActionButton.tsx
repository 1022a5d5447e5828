import { ActionBody, type ActionLook } from './ActionBody';
import { ScaleButton } from './ScaleButton';

export type { ActionButtonType } from './ActionBody';

type Props = ActionLook & { onPress?: () => void; isLoading?: boolean };

export function ActionButton(props: Props) {
  const { title, onPress, disabled = false, isLoading = false } = props;
  return (
    <ScaleButton
      accessibilityLabel={title}
      aria-busy={isLoading}
      aria-disabled={disabled}
      scaleAmount={0.95}
      isLoading={isLoading}
      onPress={() => !disabled && onPress?.()}
    >
      <ActionBody {...props} />
    </ScaleButton>
  );
}
