import { screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

type Element = ReactTestInstance;

const isView = ({ type }: Element) => (type as string) === 'View';

/** Unlike a browser and the queries of tests, a phone knows no `aria-modal`. */
function isHidden(part: Element): boolean {
  return part.props['aria-hidden'] === true || (!!part.parent && isHidden(part.parent));
}

/** `accessible={false}` marks what others do too, such as a tap beside a menu. */
const isControl = (part: Element) =>
  (isView(part) && part.props.onClick && part.props.accessible !== false) ||
  (typeof part.type === 'string' && /Input$|Switch$/.test(part.type));

const nameOf = (part: Element | string): string => {
  if (typeof part === 'string') return part;
  const { 'aria-label': label = part.props.accessibilityLabel } = part.props;
  return label || part.children.map(nameOf).join('');
};

const findThings = () =>
  screen.UNSAFE_root.findAll((part) => isView(part) && part.props.accessible && !isHidden(part));

/** The buttons and other wholes that a phone's screen reader comes to. */
export const heardOnPhones = (): string[] => findThings().map(nameOf);

/**
 * What a finger can press and a phone's screen reader can't. An iPhone takes a view that is `accessible`,
 * as each button is, for one thing: what lies in it counts only as an action of that thing.
 */
export const lostOnPhones = (): string[] =>
  findThings().flatMap((thing) => {
    const name = nameOf(thing);
    if (!name) return 'something without a name';
    if (thing.props.accessibilityActions) return [];
    const inside = thing.findAll((part) => part !== thing && isControl(part));
    return inside.map((part) => `"${nameOf(part)}" in "${name}"`);
  });
