import { StyleSheet, View } from 'react-native';

import { SelectableButton } from './SelectableButton';

type Props<Key extends string> = {
  /** What each tab is called, from the left. */
  tabs: Record<Key, string>;
  activeTab: Key;
  onPress: (tab: Key) => void;
};

export function StyledTabs<Key extends string>({ tabs, activeTab, onPress }: Props<Key>) {
  const keys = Object.keys(tabs) as Key[];
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {keys.map((key) => (
        <SelectableButton
          key={key}
          title={tabs[key]}
          isSelected={key === activeTab}
          onPress={() => onPress(key)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 } });
