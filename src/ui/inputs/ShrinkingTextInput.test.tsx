import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { getAnimatedStyle } from 'react-native-reanimated';

import { phoneField } from '#/testing/phoneField';

import { ShrinkingTextInput } from './ShrinkingTextInput';

jest.mock('#/ui/layout/device', () => ({ isIos: true, isAndroid: false }));
jest.useFakeTimers();

function Name() {
  const [name, setName] = useState('');
  const sizes = { maxFontSize: 32, minFontSize: 15 };
  return (
    <ShrinkingTextInput {...sizes} accessibilityLabel="Name" value={name} onChangeText={setName} />
  );
}

/** `RCTUITextField.mm` hands new letters on to the system's field, which gives up an unfinished word for them. */
test("an iPhone's letters keep their size until the name is written", () => {
  const size = () => {
    act(() => jest.advanceTimersByTime(100));
    return (getAnimatedStyle(screen.getByLabelText('Name') as never) as { fontSize: number })
      .fontSize;
  };
  render(<Name />);
  const field = phoneField('Name');
  field.fire('focus');
  field.type(...'xihongshichaojidan');
  field.correct('西红柿炒鸡蛋');
  expect(size()).toBe(32);
  field.fire('blur');
  expect(size()).toBeLessThan(32);
});
