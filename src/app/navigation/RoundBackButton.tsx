import { useNavigation } from '@react-navigation/native';

import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';

export function RoundBackButton() {
  const { goBack } = useNavigation();
  return <HeaderRoundIconButton name="BackArrow" onPress={goBack} />;
}
