/*
 * Lists the assistant's cards and handles a swipe over them. The opening value comes from the
 * caller, is passed to each card for its movement, and is both read and set by the swipe. A press
 * reports the card's type to the caller, which decides what follows.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { type SharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '#/i18n';
import { outOfReach } from '#/platform/screen/outOfReach';

import { AskKiroCard } from './AskKiroCard';
import { CardAddToGrocery } from './CardAddToGrocery';
import { CardScaleAndConvert } from './CardScaleAndConvert';
import { AskKiroCardType } from './cardTypes';

/**
 * The order here is the order on the screen. Each type is also the React key, so it must occur
 * once only.
 */
const CARDS = [
  {
    type: AskKiroCardType.SCALE_AND_CONVERT,
    title: 'AskKiroCardContainer.ScaleAndConvert.title',
    icon: 'ScaleMass',
    Body: CardScaleAndConvert,
  },
  {
    type: AskKiroCardType.GROCERY_LIST,
    title: 'AskKiroCardContainer.AddToGroceryList.title',
    icon: 'ShoppingCart',
    Body: CardAddToGrocery,
  },
] as const;

/**
 * From this share of the opening on, a swipe no longer closes the cards.
 */
const NEARLY_OPEN = 0.8;

type Props = {
  /** From 0, gone, to 1, open. */
  activeAnimationHandler: SharedValue<number>;
  /** False for cards that are only there to be seen fading. */
  enabled: boolean;
  onClose: () => void;
  onCardPress: (type: AskKiroCardType) => void;
};

/** What the assistant can do. A swipe while the cards are still coming sends them away again. */
export function AskKiroCardContainer({
  activeAnimationHandler: appearance,
  enabled,
  onClose,
  onCardPress,
}: Props) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  // A phone on its side isn't high enough for one above the other.
  const isSideBySide = width > height;
  // Only the end of the swipe counts, and its direction isn't looked at.
  const swipe = Gesture.Pan()
    .enabled(enabled)
    .onEnd(() => {
      // At 0.6 a swipe sends the cards away; at 0.9 it lets them finish opening.
      const isOpen = appearance.get() >= NEARLY_OPEN;
      // Setting a new animation replaces the one that is running and starts from the value it had
      // reached.
      appearance.set(isOpen ? withTiming(1) : withTiming(0, { duration: 100 }));
      // Gesture callbacks run on the UI thread, so the React callback has to be scheduled over. It
      // doesn't wait for the 100 ms fade.
      if (!isOpen) scheduleOnRN(onClose);
    });

  // Disabled cards still render and follow the opening value, but take no touches. Side by side
  // they share the width equally and go without illustrations, which saves height.
  return (
    <GestureDetector gesture={swipe}>
      <View
        {...outOfReach(!enabled)}
        pointerEvents={enabled ? 'auto' : 'none'}
        style={[styles.stack, isSideBySide && styles.row]}
      >
        {CARDS.map(({ type, title, icon, Body }) => (
          <AskKiroCard
            key={type}
            title={t(title)}
            titleIcon={icon}
            activeAnimationHandler={appearance}
            onPress={() => onCardPress(type)}
            style={isSideBySide && styles.half}
          >
            {!isSideBySide && <Body />}
          </AskKiroCard>
        ))}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 12, marginHorizontal: 18 },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
