import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { eventBus } from '#/app/events';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BlockingWindow } from './BlockingWindow';

const { colors } = mainTheme;

/** A small card over everything while short work runs. The back button doesn't close it. */
export function GlobalLoadingMiniCard() {
  const [title, setTitle] = useState<string>();
  useAnnouncement(title);

  useEffect(() => eventBus.subscribeToEventMiniLoadingShown((event) => setTitle(event.title)), []);
  useEffect(() => eventBus.subscribeToEventMiniLoadingDismissed(() => setTitle(undefined)), []);

  return (
    <BlockingWindow label={title} visible={title !== undefined} animationType="none">
      <View style={styles.card}>
        <LoadingDots loading />
        <Subtitle4>{title}</Subtitle4>
      </View>
    </BlockingWindow>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 16,
    paddingVertical: 24,
    paddingHorizontal: 32,
    borderRadius: 16,
    backgroundColor: colors.shade_1,
  },
});
