import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

// What the screen reader of a phone gets to, after React Native's own `RCTViewComponentView.mm` and
// `BaseViewManager.java`. The queries of the testing library go by the rules of browsers.

type Element = ReactTestInstance;
type System = 'ios' | 'android';
const SYSTEMS: System[] = ['ios', 'android'];

const isDrawn = (part: Element | string): part is Element =>
  typeof part !== 'string' && typeof part.type === 'string';
const drawnIn = (part: Element): Element[] =>
  part.children.flatMap((child) =>
    typeof child === 'string' ? [] : isDrawn(child) ? child : drawnIn(child),
  );
const styleOf = ({ props }: Element): ViewStyle => StyleSheet.flatten(props.style) ?? {};

/** A phone knows no `aria-modal`. What is transparent isn't heard either, but here nothing ever fades in. */
function isHidden(part: Element, system: System): boolean {
  const { props } = part;
  if (props['aria-hidden'] === true || styleOf(part).display === 'none') return true;
  return system === 'ios'
    ? props.accessibilityElementsHidden === true
    : props.importantForAccessibility === 'no-hide-descendants';
}

const isField = ({ type }: Element) => /Input$|Switch$/.test(type as unknown as string);
const isPressed = ({ props }: Element) => Boolean(props.onClick) && props.accessible !== false;
const isThing = (part: Element) =>
  part.props.accessible === true || isField(part) || (part.type as unknown) === 'Text';

const nameOf = (part: Element | string): string => {
  if (typeof part === 'string') return part;
  const { 'aria-label': label = part.props.accessibilityLabel } = part.props;
  return label || part.children.map(nameOf).join('');
};

type Heard = { thing: Element; isCovered: boolean };

function listen(part: Element, system: System, isCovered = false): Heard[] {
  if (isHidden(part, system)) return [];
  const own = isThing(part) ? [{ thing: part, isCovered }] : [];
  // An iPhone takes such a view for one thing, and doesn't look into it.
  if (own.length > 0 && system === 'ios') return own;
  return own.concat(listenTo(drawnIn(part), system, isCovered));
}

function listenTo(parts: Element[], system: System, isCovered = false): Heard[] {
  const modal = system === 'ios' && parts.findLast((one) => one.props.accessibilityViewIsModal);
  return (modal ? [modal] : parts).flatMap((part) =>
    listen(part, system, isCovered || parts.some((other) => liesOver(other, part, parts))),
  );
}

/** Takes all touches that are meant for the other. */
function liesOver(part: Element, other: Element, parts: Element[]): boolean {
  const rise = (styleOf(part).zIndex ?? 0) - (styleOf(other).zIndex ?? 0);
  const isAbove = rise > 0 || (rise === 0 && parts.indexOf(part) > parts.indexOf(other));
  return isAbove && takesAll(part);
}
function takesAll(part: Element): boolean {
  const style = styleOf(part);
  const { position, inset, top = inset, left = inset, right = inset, bottom = inset } = style;
  if (position !== 'absolute' || [top, left, right, bottom].some((side) => side !== 0))
    return false;
  const events = part.props.pointerEvents ?? style.pointerEvents;
  return events === 'box-none' ? drawnIn(part).some(takesAll) : events !== 'none';
}

/** Only the window that opened last is heard. */
function listenToAll(system: System): Heard[] {
  const root = screen.UNSAFE_root;
  const top = root.findAll((one) => (one.type as unknown) === 'Modal').at(-1);
  return listenTo(top ? [top] : drawnIn(root), system);
}

/** All that a phone's screen reader comes to. */
export const heardOnPhones = (): string[] => [
  ...new Set(SYSTEMS.flatMap((system) => listenToAll(system).map(({ thing }) => nameOf(thing)))),
];

/** What a screen reader can press and a finger can't, since something lies over it. */
export const heardBelow = (): string[] =>
  SYSTEMS.flatMap((system) =>
    listenToAll(system)
      .filter(({ thing, isCovered }) => isCovered && (isPressed(thing) || isField(thing)))
      .map(({ thing }) => `${system}: ${nameOf(thing)}`),
  );

/**
 * What a finger can press and a phone's screen reader can't. What lies in one thing of an iPhone counts
 * only as an action of that thing.
 */
export const lostOnPhones = (): string[] =>
  listenToAll('ios').flatMap(({ thing }) => {
    const name = nameOf(thing);
    if (!name) return (thing.type as unknown) === 'Text' ? [] : 'something without a name';
    const actions: { label?: string }[] = thing.props.accessibilityActions ?? [];
    return thing
      .findAll((part) => part !== thing && isDrawn(part) && (isPressed(part) || isField(part)))
      .map(nameOf)
      .filter((inside) => !actions.some(({ label }) => label === inside))
      .map((inside) => `"${inside}" in "${name}"`);
  });

/** Chooses one of the actions that a screen reader offers for a thing. */
export function chooseOnPhones(name: string, label: string) {
  const thing = listenToAll('ios').find((heard) => nameOf(heard.thing) === name)?.thing;
  const actions: { name: string; label?: string }[] = thing?.props.accessibilityActions ?? [];
  const action = actions.find((one) => one.label === label);
  if (!thing || !action) throw new Error(`"${name}" offers no "${label}"`);
  fireEvent(thing, 'accessibilityAction', { nativeEvent: { actionName: action.name } });
}
