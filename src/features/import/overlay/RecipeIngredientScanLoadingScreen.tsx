import { useEffect } from 'react';
import { Modal, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { eventBus } from '#/app/events';
import { useTranslation } from '#/i18n';
import { onBackButton } from '#/platform/screen/backButton';

import { RecipeIngredientScanLoadingContent } from './RecipeIngredientScanLoadingContent';
import { useImportOverlay } from './useImportOverlay';

/** Covers every screen while imports are being handed over. */
export function RecipeIngredientScanLoadingScreen() {
  const { isVisible, contentKey, opacity, completeAnimation } = useImportOverlay();
  const { t } = useTranslation();
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // The overlay has its own back action; what lies below must not take it too.
  useEffect(() => (isVisible ? onBackButton(() => true) : undefined), [isVisible]);

  /** The import goes on. */
  const leave = () =>
    eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true });

  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isVisible}
      onRequestClose={leave}
      accessibilityLabel={t('RecipeIngredientScanLoadingScreen.ProgressBar.Processing')}
    >
      <Animated.View style={[styles.cover, fading]}>
        <RecipeIngredientScanLoadingContent
          key={contentKey}
          onSequenceComplete={completeAnimation}
        />
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({ cover: { flex: 1 } });
