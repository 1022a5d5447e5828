import type { ReactNode } from 'react';
import { View } from 'react-native';

import { UnderlineTabBar } from '#/ui/headers/UnderlineTabBar';

export type ProfileTab<Key extends string = string> = {
  key: Key;
  label: string;
  render: () => ReactNode;
  /** Can't be chosen, and its content isn't shown. */
  disabled?: boolean;
};

type Props<Key extends string> = {
  tabs: readonly ProfileTab<Key>[];
  activeTabKey: Key;
  /** Also hears of a press on the active tab. */
  onChangeTab: (key: Key) => void;
  /** Gets the distance of the tab bar from the top of what holds it. */
  onTabBarLayout?: (top: number) => void;
  isHorizontalSwipeEnabled?: boolean;
};

/** Tabs above the content of the shown one. */
export function ProfileTabs<Key extends string>({
  tabs,
  activeTabKey,
  onChangeTab,
  onTabBarLayout,
}: Props<Key>) {
  const shown = tabs.find(({ key }) => key === activeTabKey) ?? tabs[0];
  return (
    <View onLayout={({ nativeEvent }) => onTabBarLayout?.(nativeEvent.layout.y)}>
      <UnderlineTabBar tabs={tabs} activeKey={activeTabKey} onChange={onChangeTab} />
      <View>{shown && !shown.disabled && shown.render()}</View>
    </View>
  );
}
