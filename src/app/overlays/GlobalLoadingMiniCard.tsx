import { useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { eventBus } from '#/app/events';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useBlockedBackButton } from './useBlockedBackButton';

const { colors } = mainTheme;

/** A small card over everything while short work runs. The back button doesn't close it. */
export function GlobalLoadingMiniCard() {
  const [title, setTitle] = useState<string>();

  useEffect(() => eventBus.subscribeToEventMiniLoadingShown((event) => setTitle(event.title)), []);
  useEffect(() => eventBus.subscribeToEventMiniLoadingDismissed(() => setTitle(undefined)), []);

  useBlockedBackButton(title !== undefined);

  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="none"
      visible={title !== undefined}
      onRequestClose={() => {}}
    >
      <View style={styles.dim}>
        <View style={styles.card}>
          <LoadingDots loading />
          <Subtitle4 accessibilityLiveRegion="polite">{title}</Subtitle4>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_4,
  },
  card: {
    alignItems: 'center',
    gap: 16,
    paddingVertical: 24,
    paddingHorizontal: 32,
    borderRadius: 16,
    backgroundColor: colors.shade_1,
  },
});
