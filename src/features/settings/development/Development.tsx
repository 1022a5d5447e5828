import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { useAuth } from '#/features/accounts';
import { SafeAreaContainerView, StyledLine } from '#/ui/layout';
import { Subtitle3, Title4, Title7 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ActionRow } from './ActionRow';
import { developmentActions } from './developmentActions';

const BACK = '‹ Back';
const TITLE = 'Development';

/** For the app's developers: fires test events and errors. No route leads here. */
export function Development() {
  const { goBack } = useNavigation();
  const { user } = useAuth();
  const [isBroken, setIsBroken] = useState(false);
  if (isBroken) throw new Error('Test error for Sentry Error Boundary - Render Error');

  const sections = developmentActions({ uid: user?.uid, breakScreen: () => setIsBroken(true) });
  return (
    <SafeAreaContainerView backgroundColor={mainTheme.colors.neutral_1}>
      <View style={styles.header}>
        <Pressable accessibilityRole="button" onPress={goBack} hitSlop={12} style={styles.side}>
          <Subtitle3 style={styles.back}>{BACK}</Subtitle3>
        </Pressable>
        <Title4 accessibilityRole="header">{TITLE}</Title4>
        <View style={styles.side} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        {sections.map(({ title, actions }) => (
          <View key={title}>
            <Title7 accessibilityRole="header" style={styles.heading}>
              {title}
            </Title7>
            <View style={styles.card}>
              {actions.map((action, position) => (
                <View key={action.label}>
                  {position > 0 && <StyledLine />}
                  <ActionRow {...action} />
                </View>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  side: { flex: 1 },
  back: { color: mainTheme.colors.shade_2 },
  content: { gap: 24, padding: 16 },
  heading: { marginBottom: 8, textTransform: 'uppercase', color: mainTheme.colors.neutral_7 },
  card: { overflow: 'hidden', borderRadius: 12 },
});
