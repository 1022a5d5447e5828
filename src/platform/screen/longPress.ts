/**
 * Props that give a touchable its second action: a long press, in a browser also a right click. A screen
 * reader offers it by this name.
 */
export const longPressed = (onLongPress: (() => void) | undefined, name: string): object =>
  onLongPress
    ? {
        onLongPress,
        accessibilityActions: [{ name: 'longpress', label: name }],
        onAccessibilityAction: () => onLongPress(),
      }
    : {};
