/** Props that let a key press a control which the browser doesn't know as a button. */
export const pressedByKey = (_key: 'Enter' | ' ', _onPress: () => void): object => ({});

/** Props that let the arrow keys step a control: by 1 downwards, by -1 upwards. */
export const steppedByKeys = (_step: (down: number) => void): object => ({});

/** Props that let the arrow keys change a value: by 1 upwards and to the right, else by -1. */
export const turnedByKeys = (_turn: (up: number) => void): object => ({});
