/*
 * Lays out a header with a back button and title, a scrolling middle and a bottom part that floats
 * over it. Because the bottom takes no room in the layout, the caller has to pass a padding that
 * matches its height, or the last rows stay hidden beneath it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { CustomBackButton } from '#/ui/headers/CustomBackButton';
import { SafeAreaContainerView, StyledHeader } from '#/ui/layout';
import { FITTING_LINE, Title4 } from '#/ui/text';

type Props = {
  children: ReactNode;
  onBackPress?: () => void;
  /** Keeps the last row clear of what lies over the bottom edge. */
  paddingBottom: number;
  bottom: ReactNode;
};

/** The frame of the breakdown and of the swaps. */
export function FlowScreen({ children, onBackPress, paddingBottom, bottom }: Props) {
  const { t } = useTranslation();
  return (
    <SafeAreaContainerView>
      <StyledHeader isBorderBottom={false} justifyContent="flex-start">
        <CustomBackButton onPress={onBackPress} />
        <Title4 accessibilityRole="header" {...FITTING_LINE} style={styles.title}>
          {t('ReduceRecipeCost.Title')}
        </Title4>
      </StyledHeader>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        {children}
      </ScrollView>
      <View style={styles.bottom}>{bottom}</View>
    </SafeAreaContainerView>
  );
}

/**
 * The caller's paddingBottom comes after content in the style array and so replaces its 18 at the
 * bottom edge. With box-none, touches beside the bottom's own children reach the rows underneath.
 */
const styles = StyleSheet.create({
  title: { flex: 1, marginStart: 12 },
  content: { padding: 18, gap: 16 },
  bottom: { position: 'absolute', insetInline: 0, bottom: 0, pointerEvents: 'box-none' },
});
