/*
 * Draws the card and animates it in and out. The caller owns isVisible and the two callbacks,
 * while the card keeps its own isDrawn so that it can stay mounted until it has faded out. One
 * shared value, progress, runs from 0 (hidden) to 1 (in place) and drives both opacity and
 * position.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '#/i18n';
import { outOfReach } from '#/platform/screen/outOfReach';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { IconButton } from '#/ui/icon/IconButton';
import { Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const MOVE = { duration: 300 };
const RISE = 16;

type Props = {
  isVisible: boolean;
  /** Above the bottom of the screen's content. */
  bottomOffset: number;
  onDismiss: () => void;
  onPaste: () => void;
};

/** A card that offers to import the link on the clipboard. */
export function ImportLinkSnackbar({ isVisible, bottomOffset, onDismiss, onPaste }: Props) {
  const { t } = useTranslation();
  // Stays true after isVisible turns false, until the way out has finished.
  const [isDrawn, setIsDrawn] = useState(isVisible);
  // Set during render and not in an effect, so the card is drawn in the same pass in which it
  // becomes visible.
  if (isVisible && !isDrawn) setIsDrawn(true);

  const progress = useSharedValue(0);
  useLayoutEffect(() => {
    if (isVisible) {
      // Starts from 0 even if an exit is still under way, so each entrance runs in full.
      progress.set(0);
      progress.set(withTiming(1, MOVE));
    } else {
      progress.set(
        withTiming(0, MOVE, (isFinished) => {
          // A new entrance interrupts the exit and ends it with isFinished false; without this
          // check the card would be removed just as it comes back. The callback runs on the UI
          // thread, so the state change has to be scheduled on the React Native one.
          if (isFinished) scheduleOnRN(setIsDrawn, false);
        }),
      );
    }
  }, [isVisible, progress]);
  // Halfway, at progress 0.5, the card is half opaque and 8 below its place, as 16 * (1 - 0.5) =
  // 8.
  const moving = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: RISE * (1 - progress.get()) }],
  }));

  if (!isDrawn) return null;
  // A leaving card is still drawn for up to 300 ms, so it is put out of reach and takes no
  // touches; otherwise Paste could be pressed on the way out.
  return (
    <Animated.View
      {...outOfReach(!isVisible)}
      style={[styles.card, { bottom: bottomOffset }, moving, !isVisible && styles.leaving]}
    >
      <IconButton name="CloseGrey" size={16} onPress={onDismiss} style={styles.close} />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Title5>{t('Home.ClipboardRecipeUrl.Title')}</Title5>
          <Subtitle4 style={styles.subtitle}>{t('Home.ClipboardRecipeUrl.Subtitle')}</Subtitle4>
        </View>
        <ScaleButton scaleAmount={0.95} onPress={onPaste} containerStyle={styles.paste}>
          <Icon name="DocOnClipboard" size={20} color={colors.shade_1} fill={colors.shade_1} />
          <Title5 style={styles.pasteLabel}>{t('Home.ClipboardRecipeUrl.Paste')}</Title5>
        </ScaleButton>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 18,
    right: 18,
    gap: 4,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...mainTheme.shadows.container,
  },
  leaving: { pointerEvents: 'none' },
  close: { alignSelf: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  subtitle: { color: colors.neutral_7 },
  paste: {
    flexDirection: 'row',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 999,
    backgroundColor: colors.primary_1,
  },
  pasteLabel: { color: colors.shade_1 },
});
