import { StyleSheet, View } from 'react-native';

import { Title4 } from '#/ui/text';

/** Names a screen that draws no title, for those who don't see where they are. It comes first. */
export const UnseenTitle = ({ children }: { children: string }) => (
  <View style={styles.unseen}>
    <Title4 accessibilityRole="header" numberOfLines={1}>
      {children}
    </Title4>
  </View>
);

const styles = StyleSheet.create({
  // Screen readers leave out what has no size or can't be seen through.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
