import { Pressable, StyleSheet, View } from 'react-native';

import { pressedByKey } from '#/platform/screen/pressKey';
import { TAB } from '#/platform/screen/tab';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const LINE = 2;

const labelColor = (isActive: boolean, isDisabled: boolean) => {
  if (isActive) return colors.shade_2;
  return isDisabled ? colors.neutral_6 : colors.neutral_7;
};

type Props<Key extends string> = {
  tabs: readonly { key: Key; label: string; disabled?: boolean }[];
  activeKey: Key;
  /** Also hears of a press on the active tab. */
  onChange: (key: Key) => void;
  marginHorizontal?: number;
};

export function UnderlineTabBar<Key extends string>({
  tabs,
  activeKey,
  onChange,
  marginHorizontal = 18,
}: Props<Key>) {
  return (
    <View accessibilityRole="tablist" style={[styles.bar, { marginHorizontal }]}>
      {tabs.map(({ key, label, disabled = false }) => {
        const isActive = key === activeKey;
        return (
          <Pressable
            key={key}
            accessibilityRole={TAB}
            aria-selected={isActive}
            aria-disabled={disabled}
            disabled={disabled}
            onPress={() => onChange(key)}
            {...pressedByKey(' ', () => onChange(key))}
            style={[styles.tab, { borderColor: isActive ? colors.shade_2 : 'transparent' }]}
          >
            <Title5 style={{ color: labelColor(isActive, disabled) }}>{label}</Title5>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 34, borderBottomWidth: LINE, borderColor: colors.neutral_3 },
  // Its own line lies on the bar's.
  tab: { marginBottom: -LINE, paddingHorizontal: 2, paddingBottom: 10, borderBottomWidth: LINE },
});
