import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { exhaustiveCheck } from '#/core/exhaustiveCheck';
import { createLogger } from '#/platform/logger';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { TEXT_MIN_SCALE_COMPACT, Title4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { LoadingDots } from './LoadingDots';
import { type MarkSize, OutcomeMark } from './OutcomeMark';
import { type AsyncButtonStatus, useOutcomeMark } from './useOutcomeMark';

const { colors } = mainTheme;
const logger = createLogger({ component: 'DynamicAsyncButton' });
const TAP_GUARD_MS = 300;

type ButtonSize = { width: number; height: number; dotSize: number; mark: MarkSize };

const SIZES: Record<'small' | 'large', ButtonSize> = {
  small: {
    width: 76,
    height: 36,
    dotSize: 6,
    mark: {
      stroke: 2,
      xSize: 14,
      checkStartLength: 8,
      checkEndLength: 16,
      checkPositionLeft: 30,
      checkBorderRadius: 1,
      xBorderRadius: 5,
    },
  },
  large: {
    width: 121,
    height: 56,
    dotSize: 8,
    mark: {
      stroke: 4,
      xSize: 22,
      checkStartLength: 12,
      checkEndLength: 23,
      checkPositionLeft: 50,
      checkBorderRadius: 2,
      xBorderRadius: 5,
    },
  },
};

type Props = {
  status: AsyncButtonStatus;
  text: string;
  type?: 'small' | 'large';
  onPress?: () => void;
  /** Called once the mark of the outcome is drawn. */
  onSuccess?: () => void;
  onFailure?: () => void;
};

/** A dark button that answers with dots, a tick or a cross, as its caller's work goes on. */
export function DynamicAsyncButton({
  status,
  text,
  type = 'small',
  onPress,
  onSuccess,
  onFailure,
}: Props) {
  const { width, height, dotSize, mark } = SIZES[type];
  const isDisabled = status === 'disabled';
  const progress = useOutcomeMark(status, { onSuccess, onFailure });
  const opacity = useSharedValue(1);
  useEffect(
    () => opacity.set(withTiming(isDisabled ? 0.4 : 1, { duration: 300 })),
    [opacity, isDisabled],
  );
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const lastTap = useRef(0);
  function acceptTap() {
    const now = Date.now();
    if (status === 'loading' || now - lastTap.current < TAP_GUARD_MS) return;
    lastTap.current = now;
    onPress?.();
  }

  const Label = type === 'small' ? Title5 : Title4;
  function content() {
    switch (status) {
      case 'idle':
      case 'disabled':
        return (
          <Label
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={TEXT_MIN_SCALE_COMPACT}
            style={[styles.label, isDisabled && styles.disabledLabel]}
          >
            {text}
          </Label>
        );
      case 'loading':
        return (
          <View style={styles.cover}>
            <LoadingDots loading color={colors.shade_1} dotSize={dotSize} />
          </View>
        );
      case 'succeeded':
      case 'failed':
        return <OutcomeMark outcome={status} progress={progress} size={mark} />;
      default:
        reportUnknown(status);
        return <Title5 style={styles.label}>{text}</Title5>;
    }
  }

  return (
    <View style={{ width, height }}>
      <ScaleButton
        accessibilityLabel={text}
        aria-busy={status === 'loading'}
        disabled={isDisabled}
        onPress={acceptTap}
        scaleAmount={0.95}
      >
        <Animated.View
          style={[
            styles.body,
            { width, height, backgroundColor: isDisabled ? colors.neutral_2 : colors.shade_2 },
            fading,
          ]}
        >
          {content()}
        </Animated.View>
      </ScaleButton>
    </View>
  );
}

function reportUnknown(status: never) {
  try {
    exhaustiveCheck(status, `Unknown status = ${status}`);
  } catch (error) {
    logger.error(String(error));
  }
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  label: { maxWidth: '100%', paddingHorizontal: 6, color: colors.shade_1 },
  // White can't be read on the pale fill.
  disabledLabel: { color: colors.shade_2 },
});
