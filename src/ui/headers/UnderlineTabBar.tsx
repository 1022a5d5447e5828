import { Pressable, StyleSheet, View } from 'react-native';

import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const LINE = 2;

type Props<Key extends string> = {
  tabs: readonly { key: Key; label: string }[];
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
      {tabs.map(({ key, label }) => {
        const isActive = key === activeKey;
        return (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={isActive}
            onPress={() => onChange(key)}
            style={[styles.tab, { borderColor: isActive ? colors.shade_2 : 'transparent' }]}
          >
            <Title5 style={{ color: isActive ? colors.shade_2 : colors.neutral_7 }}>{label}</Title5>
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
