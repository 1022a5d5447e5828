import { Alert } from 'react-native';

export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};
export type SystemAlert = { title: string; message?: string; buttons?: AlertButton[] };

/** A question of the system, over everything else. Without buttons it has "OK". */
export function showAlert({ title, message, buttons }: SystemAlert): void {
  Alert.alert(title, message, buttons);
}
