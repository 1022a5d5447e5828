import { Dimensions, type ScaledSize, UIManager } from 'react-native';

const WIDEST_PHONE = 768;
const COLUMN = 600;

/** In a wide window the app is one column in its middle: its screens are drawn for a phone. */
export function keepToColumn() {
  const style = document.createElement('style');
  // The body holds also what is fixed to the window, and cuts off the screens that slide in.
  style.textContent = `@media (width > ${WIDEST_PHONE}px) {
    html { overflow: hidden; background: #f7f7f7 }
    body { width: ${COLUMN}px; margin: 0 auto; contain: layout; background: white } }`;
  document.head.append(style);

  const narrow = ({ window }: { window: ScaledSize }) => {
    if (window.width > WIDEST_PHONE) window.width = COLUMN;
  };
  narrow({ window: Dimensions.get('window') });
  Dimensions.addEventListener('change', narrow);

  const measureInWindow = UIManager.measureInWindow;
  UIManager.measureInWindow = (node, callback) =>
    measureInWindow(node, (x, ...rest) =>
      callback(x - document.body.getBoundingClientRect().left, ...rest),
    );
}
