type Tab<Key extends string> = { key: Key; disabled?: boolean };

/** The nearest tab in the direction of the swipe that can be chosen; none at the end of the row. */
export function tabAfterSwipe<Key extends string>(
  tabs: readonly Tab<Key>[],
  activeKey: Key,
  dx: number,
): Key | undefined {
  const active = tabs.findIndex(({ key }) => key === activeKey);
  if (active < 0) return undefined;
  const ahead = dx < 0 ? tabs.slice(active + 1) : tabs.slice(0, active).reverse();
  return ahead.find(({ disabled }) => !disabled)?.key;
}
