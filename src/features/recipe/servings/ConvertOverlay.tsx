/*
 * Lays the servings and units panel over the recipe in a transparent modal. Whether it is open is
 * not kept here but read from the store, so each way of closing dispatches the mode HIDDEN and the
 * modal follows. While it is open a back handler is registered, and unmounting resets the mode.
 */
import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { SpecialButtons } from '#/analytics/events';
import { buttonPressed } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { setAskKiroMode } from '#/core/store/askKiroSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { onBackButton } from '#/platform/screen/backButton';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { rHeight, rWidth } from '#/ui/layout';
import { TavoPlateIcon } from '#/ui/plates/TavoPlateIcon';

import { AskKiroConvert } from './AskKiroConvert';

/** Servings and units over the recipe, for as long as the store's mode says so. */
export function ConvertOverlay() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Another mode than CONVERT hides the modal as well, whoever set it.
  const isOpen = useAppSelector(({ askKiroAPI }) => askKiroAPI.mode === 'CONVERT');
  // Shared by the system's close request, a press beside the panel and the plate button.
  const close = () => dispatch(setAskKiroMode('HIDDEN'));

  // The panel has its own back action; the recipe below must not take it too.
  useEffect(() => (isOpen ? onBackButton(() => true) : undefined), [isOpen]);

  // The mode outlives the screen: the next recipe would open with the panel up.
  useEffect(() => () => void dispatch(setAskKiroMode('HIDDEN')), [dispatch]);

  // Differs from a press beside the panel only in the haptic and the tracked button press that
  // come before closing.
  function pressPlate() {
    triggerHaptic('medium');
    buttonPressed(SpecialButtons.TAVO_PLATE_ICON, {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
    });
    close();
  }

  // The order of the children matters. The full-size Pressable lies beneath the panel, whose
  // box-none lets touches that miss its controls fall through and close the modal; the plate comes
  // last and so lies on top. The modal needs a gesture root of its own, because on Android its
  // content is outside the app's root view.
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isOpen}
      onRequestClose={close}
      accessibilityLabel={t('AskKiroCardContainer.ScaleAndConvert.title')}
    >
      <GestureHandlerRootView style={styles.window}>
        <BlurView tint="light" intensity={10} style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={['rgba(255, 255, 255, 0.18)', 'rgba(255, 80, 89, 0.42)']}
          style={StyleSheet.absoluteFill}
        />
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
        <View pointerEvents="box-none" style={styles.panel}>
          <AskKiroConvert />
        </View>
        <View style={styles.plate}>
          <ScaleButton
            accessibilityLabel={t('ImportNote.done')}
            scaleAmount={0.95}
            onPress={pressPlate}
          >
            <TavoPlateIcon>
              <Icon name="CheckNeutral" size={24} />
            </TavoPlateIcon>
          </ScaleButton>
        </View>
      </GestureHandlerRootView>
    </Modal>
  );
}

/**
 * The panel's bottom edge is just 5 above the plate's, so the two share the lower corner.
 */
const styles = StyleSheet.create({
  window: { flex: 1 },
  panel: { position: 'absolute', left: 0, right: 0, bottom: rHeight(49) + 5 },
  plate: { position: 'absolute', right: rWidth(32) - 14, bottom: rHeight(49) },
});
