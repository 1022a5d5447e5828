import { StyleSheet, View, type ViewProps } from 'react-native';

/** Holds the label over the input, which leaves room for it with its top padding. */
export const StyledTextTitleContainer = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.title, style]} />
);

const styles = StyleSheet.create({
  title: { position: 'absolute', left: 13, right: 13, top: 9, zIndex: 1, pointerEvents: 'none' },
});
