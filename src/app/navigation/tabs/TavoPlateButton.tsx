import type { ReactNode } from 'react';

import { triggerHaptic } from '#/platform/device/haptics';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { TavoPlateIcon } from '#/ui/plates/TavoPlateIcon';

type Props = {
  onPress: () => void;
  accessibilityLabel: string;
  children?: ReactNode;
  scale?: number;
};

export function TavoPlateButton({ onPress, accessibilityLabel, children, scale = 1 }: Props) {
  return (
    <ScaleButton
      accessibilityLabel={accessibilityLabel}
      onPress={() => {
        triggerHaptic('medium');
        onPress();
      }}
    >
      <TavoPlateIcon scale={scale}>{children ?? <Icon name="PlusSmall" size={24} />}</TavoPlateIcon>
    </ScaleButton>
  );
}
