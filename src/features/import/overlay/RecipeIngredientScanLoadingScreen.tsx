/*
 * Lays the scan animation over the whole app and fades it with an opacity from useImportOverlay,
 * which also decides when it is visible. The end of the sequence is reported to that hook, while
 * going back publishes an event instead of changing the state here.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { eventBus } from '#/app/events';
import { useTranslation } from '#/i18n';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';

import { RecipeIngredientScanLoadingContent } from './RecipeIngredientScanLoadingContent';
import { useImportOverlay } from './useImportOverlay';

/** Covers every screen while imports are being handed over. */
export function RecipeIngredientScanLoadingScreen() {
  // A new contentKey mounts the content afresh, which starts its sequence from the beginning.
  const { isVisible, contentKey, opacity, completeAnimation } = useImportOverlay();
  const { t } = useTranslation();
  // This is the only fade, as the layer's own animation is turned off.
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  /** The import goes on. */
  const leave = () =>
    eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true });

  return (
    <ModalLayer
      isVisible={isVisible}
      isOverAll
      label={t('RecipeIngredientScanLoadingScreen.ProgressBar.Processing')}
      animationType="none"
      onBack={leave}
    >
      <Animated.View style={[styles.cover, fading]}>
        <RecipeIngredientScanLoadingContent
          key={contentKey}
          onSequenceComplete={completeAnimation}
        />
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ cover: { flex: 1 } });
