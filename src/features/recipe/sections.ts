export type Positioned<Item> = { item: Item; index: number };
export type Section<Item> = { title: string; isNamed: boolean; items: Positioned<Item>[] };

/**
 * Ingredients or steps by their section, in the order in which the sections begin. What has none, or one
 * that is called like the tab, stands under the tab's own title. Items keep their place in the whole list,
 * and what is blank has no row.
 */
export function groupBySection<Item extends { section?: string }>(
  items: Item[],
  tabName: string,
  defaultTitle: string,
  isBlank?: (item: Item) => boolean,
): Section<Item>[] {
  const sections = new Map<string, Section<Item>>();
  items.forEach((item, index) => {
    if (isBlank?.(item)) return;
    const isNamed = Boolean(item.section) && item.section?.toLowerCase() !== tabName;
    const key = isNamed ? (item.section ?? '') : '';
    const section = sections.get(key) ?? { title: key || defaultTitle, isNamed, items: [] };
    section.items.push({ item, index });
    sections.set(key, section);
  });
  return [...sections.values()];
}
