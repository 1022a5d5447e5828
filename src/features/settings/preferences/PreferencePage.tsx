import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';

import { PreferenceTexts } from './PreferenceTexts';

type Props = {
  title: string;
  description?: string;
  /** Between the texts and the choices, in points of the design phone. */
  gap: number;
  children: ReactNode;
};

/** The frame of the screens with one choice of several. */
export function PreferencePage({ title, description, gap, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SafeAreaContainerView omitTopPadding>
      <StyledPadding height={36} />
      <PreferenceTexts title={title} description={description} />
      <StyledPadding height={gap} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.choices, { paddingBottom: bottom + 24 }]}
      >
        {children}
      </ScrollView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({ choices: { paddingHorizontal: 24 } });
