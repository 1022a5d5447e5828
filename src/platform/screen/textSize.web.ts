import { Dimensions, type ScaledSize } from 'react-native';

const USUAL_SIZE = 16;

/**
 * The text size of the browser's settings, which texts with a size of their own wouldn't follow. They
 * grow as far as on a phone.
 */
export function takeTextSize() {
  const size = Number.parseFloat(getComputedStyle(document.documentElement).fontSize);
  if (size === USUAL_SIZE) return;
  const fontScale = size / USUAL_SIZE;
  const report = ({ window }: { window: ScaledSize }) => Object.assign(window, { fontScale });
  report({ window: Dimensions.get('window') });
  Dimensions.addEventListener('change', report);

  const style = document.createElement('style');
  style.textContent = `[dir="auto"]:not([dir="auto"] *) { zoom: ${Math.min(fontScale, 1.3)} }
    [role="tablist"] [dir="auto"] { zoom: ${Math.min(fontScale, 1.15)} }`;
  document.head.append(style);
}
