export type HapticKind =
  | 'light'
  | 'medium'
  | 'heavy'
  | 'impact'
  | 'success'
  | 'warning'
  | 'error'
  | 'notification'
  | 'selection';
