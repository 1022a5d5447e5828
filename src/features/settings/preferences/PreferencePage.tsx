import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';
import { Subtitle3, Title2 } from '#/ui/text';

type Props = {
  title: string;
  description?: string;
  /** Between the texts and what follows, in points of the design phone. */
  gap: number;
  children: ReactNode;
};

/** The frame of the screens that ask for one preference. */
export function PreferencePage({ title, description, gap, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SafeAreaContainerView omitTopPadding>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        <StyledPadding height={36} />
        <PreferenceTexts title={title} description={description} />
        <StyledPadding height={gap} />
        {children}
      </ScrollView>
    </SafeAreaContainerView>
  );
}

export function PreferenceTexts({ title, description }: Pick<Props, 'title' | 'description'>) {
  return (
    <>
      <Title2 accessibilityRole="header">{title}</Title2>
      {description && (
        <>
          <StyledPadding height={12} />
          <Subtitle3>{description}</Subtitle3>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 24 } });
