import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform, TextInput } from 'react-native';

import { VerifyCodeInput } from './VerifyCodeInput';

jest.useFakeTimers();

const nameOf = (box: number) => `${box + 1} / 6`;

/** The boxes as a phone has them, which hears of what the app does with them only after `lagMs`. */
function phone(system: 'ios' | 'android', lagMs: number) {
  jest.replaceProperty(Platform, 'OS', system);
  const boxes = Array.from({ length: 6 }, () => ({ text: '', count: 0, isSelected: false }));
  let focused = 0;
  const propsOf = (box: number) => screen.getByLabelText(nameOf(box)).props;

  jest.mocked(TextInput.prototype.focus).mockImplementation(function focus(this: TextInput) {
    const box = boxes.findIndex((_, index) => nameOf(index) === this.props.accessibilityLabel);
    setTimeout(() => {
      if (focused === box) return;
      focused = box;
      Object.assign(boxes[box] ?? {}, { isSelected: true });
    }, lagMs);
  });

  /** What the app has put into the boxes arrives, unless somebody has typed into them since. */
  function sendTexts() {
    for (const [index, box] of boxes.entries()) {
      const { value } = propsOf(index);
      const { count } = box;
      setTimeout(() => {
        if (box.count === count) box.text = value;
      }, lagMs);
    }
  }

  return {
    type(key: string) {
      const index = focused;
      const box = boxes[index] as (typeof boxes)[number];
      const before = box.text;
      box.text = box.isSelected ? key : before + key;
      box.isSelected = false;
      box.count += 1;
      const { text } = box;
      const timeStamp = performance.now();
      const tellKey = () =>
        fireEvent(screen.getByLabelText(nameOf(index)), 'keyPress', {
          nativeEvent: { key },
          timeStamp,
          preventDefault: () => {},
        });
      const tellText = () => {
        if (system === 'android' && text === before) return;
        fireEvent(screen.getByLabelText(nameOf(index)), 'change', {
          nativeEvent: { text },
          timeStamp,
        });
        fireEvent.changeText(screen.getByLabelText(nameOf(index)), text);
      };
      const tell = system === 'ios' ? [tellKey, tellText] : [tellText, tellKey];
      setTimeout(() => {
        for (const one of tell) act(one);
        sendTexts();
      }, lagMs);
    },
  };
}

let code = '';
function Code() {
  const [value, setValue] = useState('');
  code = value;
  return <VerifyCodeInput value={value} onChange={setValue} />;
}

describe.each(['ios', 'android'] as const)('on %s', (system) => {
  const lags = [0, 10, 30, 60, 100, 140];
  test.each(lags)('a code arrives as typed, however fast, if the app lags by %i ms', (lagMs) => {
    const wrong: string[] = [];
    for (const pauseMs of [30, 45, 70, 90, 120, 150, 250, 400]) {
      for (const typed of ['123456', '112233', '777777', '121212']) {
        render(<Code />);
        act(() => jest.advanceTimersByTime(1000));
        const { type } = phone(system, lagMs);
        for (const digit of typed) {
          type(digit);
          jest.advanceTimersByTime(pauseMs);
        }
        jest.advanceTimersByTime(2000);
        if (code !== typed) wrong.push(`${pauseMs}: ${typed} ${code}`);
        screen.unmount();
      }
    }
    expect(wrong).toEqual([]);
  });
});
