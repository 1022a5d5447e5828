import { StyleSheet, View, type ViewProps } from 'react-native';

/** The box of an input with a label inside its top left corner. */
export const StyledTextContainer = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.container, style]} />
);

const styles = StyleSheet.create({ container: { justifyContent: 'center' } });
