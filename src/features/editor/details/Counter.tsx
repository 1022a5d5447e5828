import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { announce } from '#/platform/screen/announce';
import { Display4, Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { AnimatedIconButton } from '../cards/AnimatedIconButton';

const COUNT_UP_MS = 900;
const look = { size: 28, iconSize: 10, backgroundColor: mainTheme.colors.shade_1 };

type Props = {
  title: string;
  value: number;
  onDataChange: (count: number) => void;
  minCount?: number;
  maxCount?: number;
  /** Counts up to its value when it appears. */
  countsUp?: boolean;
};

export function Counter({
  title,
  value,
  onDataChange,
  minCount = 0,
  maxCount = 99,
  countsUp,
}: Props) {
  const { t } = useTranslation();
  const [counted, setCounted] = useState(countsUp ? 0 : undefined);
  useEffect(() => {
    if (counted === undefined) return;
    const next = counted + 1 < value ? counted + 1 : undefined;
    const timer = setTimeout(() => setCounted(next), COUNT_UP_MS / Math.max(1, value));
    return () => clearTimeout(timer);
  }, [counted, value]);

  function changeTo(count: number) {
    onDataChange(count);
    announce(String(count));
  }

  return (
    <View role="group" accessibilityLabel={title} style={styles.column}>
      <View style={styles.row}>
        <AnimatedIconButton
          {...look}
          name="Minus"
          accessibilityLabel={t('Editor.Fewer')}
          onPress={() => value > minCount && changeTo(value - 1)}
        />
        <Display4 style={styles.number}>{counted ?? value}</Display4>
        <AnimatedIconButton
          {...look}
          name="Plus"
          accessibilityLabel={t('Editor.More')}
          onPress={() => value < maxCount && changeTo(value + 1)}
        />
      </View>
      <Subtitle4>{title}</Subtitle4>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 18 },
  row: { flexDirection: 'row', alignItems: 'center' },
  // Wide enough for two digits, so that the buttons stay under the finger.
  number: { minWidth: 56, textAlign: 'center', textDecorationLine: 'underline' },
});
