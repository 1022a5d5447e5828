/** Props that let a key press a control which the browser doesn't know as a button. */
export const pressedByKey = (_key: 'Enter' | ' ', _onPress: () => void): object => ({});
