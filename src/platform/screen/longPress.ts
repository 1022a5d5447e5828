/** Props that give a touchable its second action: a long press, in a browser also a right click. */
export const longPressed = (onLongPress: (() => void) | undefined): object => ({ onLongPress });
