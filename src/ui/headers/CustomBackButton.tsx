import { useNavigation } from '@react-navigation/native';

import { HeaderRoundIconButton } from './HeaderRoundIconButton';

export const customBackButtonSize = 36;

export function CustomBackButton({ onPress }: { onPress?: () => void }) {
  const navigation = useNavigation();
  return (
    <HeaderRoundIconButton
      name="ChevronLeft"
      size={customBackButtonSize}
      iconSize={24}
      onPress={onPress ?? navigation.goBack}
    />
  );
}
