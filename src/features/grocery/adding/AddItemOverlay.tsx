import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, type TextInput, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { eventBus } from '#/app/events';
import { useTranslation } from '#/i18n';
import { useErrand } from '#/platform/device/appState';
import { coverPage } from '#/platform/screen/backButton';
import { focusLayer } from '#/platform/screen/focus';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

import { SHOPPING_CART_FAB_BOTTOM_OFFSET } from '../delivery/ShoppingCartButton';
import { useProgress } from '../useProgress';
import { AnimatedIngredientToast } from './AnimatedIngredientToast';
import { useTypedItems } from './useTypedItems';
import { VantoTextInput } from './VantoTextInput';

const FOCUS_DELAY_MS = 150;
/** The same in every language. */
const PLACEHOLDER = 'Add item to your list';

type Props = {
  isOpen: boolean;
  listId: string | undefined;
  lists: readonly { uid: string }[];
  userId: string;
  onOpenChange: (isOpen: boolean) => void;
};

/** The field for new items, over the dimmed list. It stays mounted, for lines that are on their way. */
export function AddItemOverlay({ isOpen, listId, lists, userId, onOpenChange }: Props) {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  const [isAsking, setIsAsking] = useState(false);
  const typed = useTypedItems({ listId, lists, userId, onRestored: () => onOpenChange(true) });
  const progress = useProgress(isOpen);
  const rising = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: SHOPPING_CART_FAB_BOTTOM_OFFSET * (1 - progress.get()) }],
  }));

  function close() {
    setIsAsking(false);
    typed.setText('');
    Keyboard.dismiss();
    onOpenChange(false);
  }
  const askToClose = () => (typed.text.trim() ? setIsAsking(true) : close());
  const goBack = useEffectEvent(askToClose);
  useErrand(isOpen);

  // At once, since a keyboard's focus goes back to the tab bar's button, which is hidden until then.
  useLayoutEffect(() => {
    if (!isOpen) return;
    eventBus.publishEventGroceryAddIngredientInputVisibilityChanged(true);
    return () => eventBus.publishEventGroceryAddIngredientInputVisibilityChanged(false);
  }, [isOpen]);

  useEffect(() => {
    if (!isOpen) return;
    const focusing = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    const stopListening = coverPage(() => {
      goBack();
      return true;
    });
    return () => {
      clearTimeout(focusing);
      stopListening();
    };
  }, [isOpen]);

  if (!isOpen) return null;
  return (
    <View {...focusLayer} style={styles.overlay}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('GroceryListScreen.dismiss')}
        onPress={askToClose}
        style={styles.backdrop}
      />
      <Animated.View pointerEvents="box-none" style={rising}>
        {typed.ingredientToasts.map((toast) => (
          <AnimatedIngredientToast key={toast.id} {...toast} onRemove={typed.removeToast} />
        ))}
        <VantoTextInput
          placeholder={PLACEHOLDER}
          text={typed.text}
          textInputRef={field}
          isLoading={typed.isAdding}
          onChangeText={typed.setText}
          onSubmit={() => {
            field.current?.focus();
            void typed.handleAddIngredient();
          }}
        />
      </Animated.View>
      <DialogueModal
        visible={isAsking}
        title={t('GroceryListScreen.DiscardInputModal.Title')}
        body={t('GroceryListScreen.DiscardInputModal.Body')}
        primaryButtonText={t('GroceryListScreen.DiscardInputModal.PrimaryButtonText')}
        primaryButtonAction={close}
        secondaryButtonText={t('GroceryListScreen.DiscardInputModal.SecondaryButtonText')}
        secondaryButtonAction={() => setIsAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(34, 34, 34, 0.25)' },
});
