/*
 * Leads through the steps in the order of STEPS and shows one at a time. The draft belongs to the
 * parent: each step reports its changes through `onChange` and gets the new draft back as a prop,
 * while only the step number lives here. The last step swaps the move forward for `onDone`, and
 * its text field works with the paste toolbar. Leaving passes through a guard that compares the
 * draft with the review.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import type { Review, ReviewDraft } from '#/core/reviews/records';
import { KeyboardPasteDoneAccessoryBar, usePasteDoneKeyboardToolbar } from '#/features/import';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';
import { useLeaveGuard } from '#/ui/dialogue/useLeaveGuard';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { mainTheme } from '#/ui/theme';

import { changesOf, mayGoOn, STEPS } from './draft';
import { LeaveReview } from './LeaveReview';
import { PhotoStep } from './PhotoStep';
import { RatingStep } from './RatingStep';
import { StepButtons } from './StepButtons';
import { TextStep } from './TextStep';

const { colors } = mainTheme;
/** It stands on the keyboard. */
const TOOLBAR_HEIGHT = 72;

/**
 * `onChange` takes only the fields that change. A field given as undefined still counts, which is
 * how a photo is taken away. `firstStep` matters at the first render only; a later value moves
 * nothing.
 */
type Props = {
  review: Review | undefined;
  draft: ReviewDraft;
  firstStep: number;
  onChange: (changes: Partial<ReviewDraft>) => void;
  onDone: () => void;
  isSubmitting: boolean;
};

/** Stars, a photo and a text, one after the other. */
export function WritingSteps({ review, draft, firstStep, onChange, onDone, isSubmitting }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [step, setStep] = useState(firstStep);
  const toolbar = usePasteDoneKeyboardToolbar({
    visibility: 'visibleWhenKeyboardOpen',
    stableToolbarPadding: true,
  });
  // A ref and not state, as the guard has to see the new value during `goBack`, before another
  // render.
  const isClosing = useRef(false);
  // Blanks around the text don't count as a change, so they alone don't hold anyone back.
  const guard = useLeaveGuard(() => isClosing.current || changesOf(draft, review).any);
  const isLast = step === STEPS.length - 1;

  /** The button always asks; the system's ways out only when something would be lost. */
  function close() {
    // The flag has to be up before `goBack` and down right after it. Left up, it would make the
    // system's ways out ask as well, even with nothing to lose.
    isClosing.current = true;
    navigation.goBack();
    isClosing.current = false;
  }

  // Checks no bounds itself. The buttons below offer no way back on step 0 and call `onDone`
  // instead of this on the last step, so `step` stays within STEPS.
  function go(by: 1 | -1) {
    triggerHaptic('medium');
    setStep(step + by);
  }

  // The step as key gives each step a scroll view of its own, so none starts at the position where
  // the one before was left. Progress fills up to and including the current step: on step 1, two
  // of three segments are coloured. Without a photo, address and size are both cleared, so no size
  // outlives its picture.
  return (
    <>
      <View style={styles.top}>
        <CloseIconButton onPress={close} />
      </View>
      <KeyboardAwareScrollView
        key={step}
        bottomOffset={TOOLBAR_HEIGHT}
        keyboardShouldPersistTaps="handled"
        alwaysBounceVertical={false}
        contentContainerStyle={styles.step}
      >
        {step === 0 && (
          <RatingStep stars={draft.stars} onSelectStars={(stars) => onChange({ stars })} />
        )}
        {step === 1 && (
          <PhotoStep
            review={review}
            draft={draft}
            onSelectPhoto={(photo) =>
              onChange({
                photoUri: photo?.uri,
                photoSize: photo && { width: photo.width, height: photo.height },
              })
            }
          />
        )}
        {isLast && (
          <TextStep
            text={draft.text}
            onChangeText={(text) => onChange({ text })}
            textInputFocusHandlers={toolbar.textInputFocusHandlers}
          />
        )}
      </KeyboardAwareScrollView>
      <View aria-hidden style={styles.progress}>
        {STEPS.map((name, index) => (
          <View key={name} style={[styles.segment, index <= step && styles.passed]} />
        ))}
      </View>
      <StepButtons
        isHidden={isLast && toolbar.isKeyboardOpen}
        onBack={step > 0 ? () => go(-1) : undefined}
        text={t(isLast ? 'Reviews.WriteReview.Done' : 'Reviews.WriteReview.Next')}
        onNext={isLast ? onDone : () => go(1)}
        isActive={mayGoOn(draft, step)}
        isLoading={isSubmitting}
      />
      <KeyboardPasteDoneAccessoryBar
        isVisible={isLast && toolbar.isAccessoryBarVisible}
        transitionToolbarAnimation={toolbar.transitionToolbarAnimation}
        toolbarAnimatedStyle={toolbar.toolbarAnimatedStyle}
        pasteLabel={t('ImportNote.paste')}
        onPastePress={() => void toolbar.pasteClipboardInto((text) => onChange({ text }))}
        primaryActionLabel={t('ImportNote.done')}
        onPrimaryActionPress={() => toolbar.textInputFocus && Keyboard.dismiss()}
      />
      <LeaveReview guard={guard} isEdit={review !== undefined} />
    </>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', paddingHorizontal: 18, paddingVertical: 12 },
  step: { flexGrow: 1, paddingTop: 12, paddingBottom: 24 },
  progress: { flexDirection: 'row', gap: 4 },
  segment: { flex: 1, height: 4, backgroundColor: colors.neutral_3 },
  passed: { backgroundColor: colors.shade_2 },
});
