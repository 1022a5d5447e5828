import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet } from 'react-native';

import { TAB_BAR_HEIGHT } from '#/app/routes';
import { triggerHaptic } from '#/platform/device/haptics';
import { TAB } from '#/platform/screen/tab';
import { TabBarLabelTitle } from '#/ui/text';

type Props = Pick<BottomTabBarProps, 'navigation'> & {
  route: BottomTabBarProps['state']['routes'][number];
  options: BottomTabBarProps['descriptors'][string]['options'];
  focused: boolean;
};

/** Shows the icon of a tab, or its name where it has none. */
export function TabButton({ navigation, route, options, focused }: Props) {
  const label = options.title ?? route.name;
  const color = (focused ? options.tabBarActiveTintColor : options.tabBarInactiveTintColor) ?? '';

  const open = () => {
    triggerHaptic('medium');
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!focused && !event.defaultPrevented) navigation.navigate(route.name, route.params);
  };

  return (
    <Pressable
      accessibilityRole={TAB}
      accessibilityLabel={label}
      aria-selected={focused}
      onPress={open}
      style={styles.button}
    >
      {options.tabBarIcon?.({ focused, color, size: 24 }) ?? (
        <TabBarLabelTitle style={{ color }}>{label}</TabBarLabelTitle>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, height: TAB_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
