import { useIsFocused } from '@react-navigation/native';
import { BlurView } from 'expo-blur';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { SpecialButtons } from '#/analytics/events';
import { buttonPressed } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { setAskKiroMode, updateAskKiroState } from '#/core/store/askKiroSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { triggerHaptic } from '#/platform/device/haptics';
import { rHeight } from '#/ui/layout';

import { useRecipeContext } from '../screen/RecipeContext';
import { AskKiroConvert } from '../servings/AskKiroConvert';
import { AS_WRITTEN, SCALE_VALUES, scaleIndex } from '../servings/scaleValues';
import { AskKiroCardContainer } from './AskKiroCardContainer';
import { AssistantWindow } from './AssistantWindow';
import type { AskKiroCardType } from './cardTypes';
import { PLATE_BOTTOM, PLATE_SIZE, PlateButton } from './PlateButton';
import { useAssistantMotion } from './useAssistantMotion';
import { usePlateAside } from './usePlateAside';

/** Above the plate, which is large in a low window. */
const CARDS_BOTTOM = Math.max(rHeight(127), PLATE_BOTTOM + PLATE_SIZE);

type Props = {
  /** What the assistant is about, and what kind of thing that is. */
  id?: string;
  context: string;
  /** Without it there are no cards and no plate that opens them, only the servings' panel. */
  onCardPress?: (type: AskKiroCardType) => void;
  /** Where the recipe's tabs stand in the window. */
  tabsTop: SharedValue<number>;
};

/** The plate that floats over a recipe, and what it opens. Its mode is the store's. */
export function AskKiro({ id, context, onCardPress, tabsTop }: Props) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { recipe, scale, setScale } = useRecipeContext();
  // A recipe that lies under another screen takes no part.
  const mode = useAppSelector(({ askKiroAPI }) => (isFocused ? askKiroAPI.mode : 'HIDDEN'));
  const { appearance, visibility, plateShift, hasCards } = useAssistantMotion(mode);
  const hasWindow = mode === 'CARDS' || mode === 'CONVERT';
  const close = () => dispatch(setAskKiroMode('HIDDEN'));

  useEffect(() => {
    if (!isFocused) return;
    dispatch(updateAskKiroState({ context, id: id ?? null }));
    // The mode outlives the screen: the next recipe would open with the panel up.
    return () => void dispatch(setAskKiroMode('HIDDEN'));
  }, [dispatch, isFocused, context, id]);

  function pressPlate() {
    triggerHaptic('medium');
    buttonPressed(SpecialButtons.TAVO_PLATE_ICON, {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
    });
    dispatch(setAskKiroMode(hasWindow ? 'HIDDEN' : 'CARDS'));
  }

  const shown = useAnimatedStyle(() => ({
    opacity: visibility.get(),
    transform: [{ scale: 0.9 + 0.1 * visibility.get() }],
  }));
  const aside = usePlateAside(tabsTop);
  const cards = onCardPress && hasCards && (
    <Animated.View pointerEvents="box-none" style={[styles.cards, shown]}>
      <AskKiroCardContainer
        activeAnimationHandler={appearance}
        enabled={mode === 'CARDS'}
        onClose={close}
        onCardPress={onCardPress}
      />
    </Animated.View>
  );
  const plate = (
    <PlateButton mode={mode} turn={appearance} shift={plateShift} onPress={pressPlate} />
  );

  return (
    <>
      {mode === 'CHAT' && (
        <Pressable accessible={false} tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill}>
          <BlurView tint="light" intensity={20} style={StyleSheet.absoluteFill} />
        </Pressable>
      )}
      {/* The window is gone at once: it is this copy of the cards that is seen to fade. */}
      {mode !== 'CARDS' && cards}
      {!hasWindow && onCardPress && (
        <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, aside]}>
          {plate}
        </Animated.View>
      )}
      {hasWindow && (
        <AssistantWindow mode={mode} onClose={close}>
          {mode === 'CARDS' ? (
            cards
          ) : (
            <View pointerEvents="box-none" style={styles.panel}>
              <AskKiroConvert
                scaleValues={SCALE_VALUES}
                defaultServings={recipe ? recipe.servings || undefined : 1}
                defaultIndex={scaleIndex(scale)}
                resetIndex={AS_WRITTEN}
                onSliderEnd={setScale}
              />
            </View>
          )}
          {plate}
        </AssistantWindow>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cards: { position: 'absolute', left: 0, right: 0, bottom: CARDS_BOTTOM },
  panel: { position: 'absolute', left: 0, right: 0, bottom: PLATE_BOTTOM + 5 },
});
