import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { ActionButton } from './ActionButton';
import { FullWidthSolidButton } from './FullWidthSolidButton';
import { LinearGradientActionButton } from './LinearGradientActionButton';
import { ScaleButton } from './ScaleButton';
import { SolidButton } from './SolidButton';

const onPress = jest.fn();
beforeEach(() => onPress.mockClear());

test.each<[string, () => ReactElement, number]>([
  ['solid', () => <SolidButton text="Go" onPress={onPress} />, 1],
  ['solid, loading', () => <SolidButton text="Go" onPress={onPress} isLoading />, 0],
  ['solid, disabled', () => <SolidButton text="Go" onPress={onPress} disabled />, 0],
  [
    'gradient, inactive',
    () => <LinearGradientActionButton text="Go" onPress={onPress} isActive={false} />,
    0,
  ],
  [
    'gradient, loading',
    () => <LinearGradientActionButton text="Go" onPress={onPress} isLoading />,
    0,
  ],
  [
    'full width, not pressable',
    () => <FullWidthSolidButton text="Go" onPress={onPress} isPressable={false} />,
    0,
  ],
  ['full width, loading', () => <FullWidthSolidButton text="Go" onPress={onPress} isLoading />, 0],
  [
    'action, disabled',
    () => <ActionButton type="action_black" title="Go" onPress={onPress} disabled />,
    0,
  ],
  [
    'action, loading',
    () => <ActionButton type="action_black" title="Go" onPress={onPress} isLoading />,
    1,
  ],
  ['bare, loading', () => <ScaleButton accessibilityLabel="Go" onPress={onPress} isLoading />, 1],
])('%s button: passes on its press or not', (_, button, calls) => {
  render(button());
  fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  expect(onPress).toHaveBeenCalledTimes(calls);
});

test.each<[string, (isDisabled: boolean) => ReactElement]>([
  ['solid', (isDisabled) => <SolidButton text="Go" disabled={isDisabled} />],
  ['action', (isDisabled) => <ActionButton type="action_black" title="Go" disabled={isDisabled} />],
])('%s button: the phone hears when it is enabled again', (_, button) => {
  const state = () => screen.getByRole('button').props.accessibilityState;
  render(button(true));
  expect(state()).toHaveProperty('disabled', true);
  screen.rerender(button(false));
  expect(state()).toHaveProperty('disabled', false);
});
