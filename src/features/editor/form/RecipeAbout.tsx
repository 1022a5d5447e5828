import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';

import { outOfReach } from '#/platform/screen/outOfReach';
import { roomBelowCaret } from '#/platform/screen/roomBelowCaret';
import { getSafeAreaBottom } from '#/ui/layout';

import { RecipeDetailsCard } from '../details/RecipeDetailsCard';
import { RecipeDirectionsCard } from '../lines/RecipeDirectionsCard';
import { RecipeIngredientCard } from '../lines/RecipeIngredientCard';
import { RecipeNotesCard } from '../lines/RecipeNotesCard';
import { RecipeNameCard } from '../name/RecipeNameCard';
import { RecipeMediaCard } from '../photos/RecipeMediaCard';
import { CardStackContext } from './CardStackContext';

/** Room for the next line between the field and the keyboard. */
const ABOVE_KEYBOARD = 72;

/** The cards of the form, one below the other. What is typed during a save would be in no recipe. */
export function RecipeAbout({ isSaving }: { isSaving: boolean }) {
  const { bottom } = useSafeAreaInsets();
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const [isDragging, setIsDragging] = useState(false);

  return (
    <CardStackContext value={{ scrollRef, onDraggingChange: setIsDragging }}>
      <KeyboardAwareScrollView
        ref={scrollRef as never}
        scrollEnabled={!isDragging}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        bottomOffset={ABOVE_KEYBOARD}
        style={roomBelowCaret(ABOVE_KEYBOARD)}
        contentContainerStyle={{ paddingBottom: getSafeAreaBottom(bottom) }}
      >
        <View {...outOfReach(isSaving)} style={[styles.stack, isSaving && styles.resting]}>
          <RecipeNameCard />
          <RecipeMediaCard />
          <RecipeDetailsCard />
          <RecipeIngredientCard />
          <RecipeDirectionsCard />
          <RecipeNotesCard />
        </View>
      </KeyboardAwareScrollView>
    </CardStackContext>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 12, paddingTop: 18 },
  resting: { opacity: 0.5, pointerEvents: 'none' },
});
