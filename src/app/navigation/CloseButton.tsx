/*
 * Closes a screen by going back, so it needs a navigator around it.
 */
import { useNavigation } from '@react-navigation/native';

import { IconButton } from '#/ui/icon/IconButton';

export function CloseButton() {
  const { goBack } = useNavigation();
  return <IconButton name="Close" size={24} onPress={goBack} />;
}
