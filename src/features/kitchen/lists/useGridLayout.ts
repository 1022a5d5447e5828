import { useWindowDimensions } from 'react-native';

/** The width of a cell. Part of a column shows that the row goes on. */
export function useGridLayout(columns: number, gap: number, left = 0, right = 0): number {
  const { width } = useWindowDimensions();
  return (width - gap * (Math.ceil(columns) - 1) - left - right) / columns;
}
