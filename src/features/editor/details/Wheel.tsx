import { useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import { adjustable } from '#/platform/screen/adjustable';
import { steppedByKeys } from '#/platform/screen/pressKey';
import { snapping } from '#/platform/screen/snapping';
import { Subtitle1, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

export const ROW_HEIGHT = 40;
const snap = snapping(ROW_HEIGHT);

type Props = { label: string; count: number; value: number; onChange: (value: number) => void };

/** The numbers from 0, of which the one in the middle is chosen. */
export function Wheel({ label, count, value, onChange }: Props) {
  const scroller = useRef<ScrollView>(null);
  const inTheMiddle = useRef(value);
  const within = (number: number) => Math.min(Math.max(number, 0), count - 1);

  useEffect(() => {
    // A value that came from the turning itself must not stop it.
    if (value === inTheMiddle.current) return;
    inTheMiddle.current = value;
    scroller.current?.scrollTo({ y: value * ROW_HEIGHT, animated: false });
  }, [value]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const number = within(Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT));
    if (number === inTheMiddle.current) return;
    inTheMiddle.current = number;
    onChange(number);
  }

  const step = (by: number) => onChange(within(value + by));

  return (
    <View
      {...adjustable(step)}
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={count - 1}
      aria-valuenow={value}
      aria-valuetext={String(value)}
      {...steppedByKeys((down) => step(-down))}
      style={styles.wheel}
    >
      <ScrollView
        {...snap.scroller}
        ref={scroller}
        tabIndex={-1}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onContentSizeChange={() =>
          scroller.current?.scrollTo({ y: value * ROW_HEIGHT, animated: false })
        }
        style={[styles.window, snap.window]}
        contentContainerStyle={styles.numbers}
      >
        {Array.from({ length: count }, (_, number) => (
          <Pressable
            key={number}
            tabIndex={-1}
            onPress={() => onChange(number)}
            style={[styles.row, snap.row]}
          >
            <Subtitle1 style={number !== value && styles.aside}>{number}</Subtitle1>
          </Pressable>
        ))}
      </ScrollView>
      <Title5>{label}</Title5>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flexDirection: 'row', alignItems: 'center', borderRadius: 10, paddingRight: 12 },
  window: { flexGrow: 0, width: 80, height: 5 * ROW_HEIGHT },
  numbers: { paddingVertical: 2 * ROW_HEIGHT },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  aside: { color: mainTheme.colors.neutral_7, opacity: 0.6 },
});
