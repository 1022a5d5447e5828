import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';

import {
  PLATE_VIEWER_SWIPE_ACTIVATION_DISTANCE as ACTIVATION,
  PLATE_VIEWER_SWIPE_DOMINANCE_RATIO as DOMINANCE,
  isIntentionalHorizontalSwipe,
} from '#/features/plates';
import { UnderlineTabBar } from '#/ui/headers/UnderlineTabBar';

import { tabAfterSwipe } from './tabAfterSwipe';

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
  isHorizontalSwipeEnabled = true,
}: Props<Key>) {
  const shown = tabs.find(({ key }) => key === activeTabKey) ?? tabs[0];

  function swiped(dx: number, vx: number) {
    const key = tabAfterSwipe(tabs, activeTabKey, dx);
    if (key !== undefined && isIntentionalHorizontalSwipe(dx, vx)) onChangeTab(key);
  }

  const swipe = Gesture.Pan()
    .enabled(isHorizontalSwipeEnabled)
    .activeOffsetX([-ACTIVATION, ACTIVATION])
    .failOffsetY([-ACTIVATION / DOMINANCE, ACTIVATION / DOMINANCE])
    // A swipe that something else takes over counts as far as it got.
    .onEnd(({ translationX, velocityX }) => {
      scheduleOnRN(swiped, translationX, velocityX / 1000);
    });

  return (
    <View onLayout={({ nativeEvent }) => onTabBarLayout?.(nativeEvent.layout.y)}>
      <UnderlineTabBar tabs={tabs} activeKey={activeTabKey} onChange={onChangeTab} />
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View>{shown && !shown.disabled && shown.render()}</View>
      </GestureDetector>
    </View>
  );
}
