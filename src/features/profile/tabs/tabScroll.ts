/** Remembers where a page with tabs is scrolled to, and where each tab that asks for it was left. */
export function createTabScroll<Key extends string>(keptTabs: readonly Key[]) {
  const left = new Map<Key, number>();
  let current: Key | undefined;
  let offset = 0;
  let tabBarTop = 0;

  return {
    start(tab: Key) {
      current = tab;
    },
    moveTo(y: number) {
      offset = y;
    },
    setTabBarTop(y: number) {
      tabBarTop = y;
    },
    /** Gives the offset at which the new tab shows. */
    change(tab: Key, isTabBarAtTop = false): number {
      if (current !== undefined && keptTabs.includes(current)) left.set(current, offset);
      current = tab;
      if (isTabBarAtTop) return tabBarTop;
      if (keptTabs.includes(tab)) return left.get(tab) ?? tabBarTop;
      return Math.min(offset, tabBarTop);
    },
  };
}
