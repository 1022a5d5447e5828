import { StyleSheet, View } from 'react-native';

import { Title5 } from '#/ui/text';

import { type ImportSourceHeader, renderHeaderContent } from './renderHeaderContent';

/** A page's header: the source's logo and what is shown of it. */
export const SourceExample = ({ header, text }: { header: ImportSourceHeader; text: string }) => (
  <View style={styles.row}>
    {renderHeaderContent(header)}
    <Title5 accessibilityRole="header">{text}</Title5>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
