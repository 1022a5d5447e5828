import { StyleSheet, View } from 'react-native';

import { Subtitle3, Title2 } from '#/ui/text';

type Props = { title: string; description?: string };

export const PreferenceTexts = ({ title, description }: Props) => (
  <View style={styles.texts}>
    <Title2 accessibilityRole="header">{title}</Title2>
    {description && <Subtitle3>{description}</Subtitle3>}
  </View>
);

const styles = StyleSheet.create({ texts: { gap: 12, paddingHorizontal: 24 } });
