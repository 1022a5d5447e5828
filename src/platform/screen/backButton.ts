import { BackHandler } from 'react-native';

/** Android's back button. The newest handler is asked first; true says that it is done. */
export function onBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
