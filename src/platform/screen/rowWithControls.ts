type Control = { role: 'checkbox'; 'aria-checked': boolean; onPress: () => void };

/**
 * For a row that is a control and holds others. To a phone's screen reader it is one thing, so the
 * row is the control.
 */
export const rowWithControls = ({ onPress, ...control }: Control, _label: string) => ({
  row: { ...control, onPress } as object,
  mark: {} as object,
  text: {} as object,
});
