import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform, Text } from 'react-native';

import { phoneField } from '#/testing/phoneField';

import { TextInputBody2 } from './textInputs';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

function Field() {
  const [text, setText] = useState('');
  return (
    <>
      <TextInputBody2 accessibilityLabel="Item" value={text} onChangeText={setText} />
      <Text onPress={() => setText('')}>Clear</Text>
    </>
  );
}

type Field = ReturnType<typeof phoneField>;
const both = ['ios', 'android'] as const;
const iphone = ['ios'] as const;

describe.each<[string, readonly ('ios' | 'android')[], string, (field: Field) => void, string]>([
  ['a correction of the old word', iphone, 'tomatos', (item) => item.correct('tomatoes'), ''],
  ['one that only adds a letter', iphone, 'tomatoe', (item) => item.correct('tomatoes'), ''],
  [
    'one that comes when the field is empty',
    iphone,
    'tomatos',
    (item) => {
      item.catchUp();
      item.correct('tomatoes');
    },
    '',
  ],
  [
    'typing behind a correction',
    iphone,
    'tomatos',
    (item) => {
      item.correct('tomatoes');
      item.type('e', 'g');
      item.catchUp();
      item.type('g');
    },
    'egg',
  ],
  [
    'typing that begins before the phone has emptied the field',
    both,
    'salt',
    (item) => {
      item.type('p', 'e');
      item.catchUp();
      item.type('p');
    },
    'pep',
  ],
  [
    'the same word again',
    both,
    'egg',
    (item) => {
      item.catchUp();
      item.type('e', 'g', 'g');
    },
    'egg',
  ],
  [
    'a key that gives two characters',
    both,
    'خبز',
    (item) => {
      item.catchUp();
      item.type('لا');
    },
    'لا',
  ],
  [
    'a syllable that is put together',
    both,
    '소금',
    (item) => {
      item.catchUp();
      item.type('ㅇ');
      item.correct('아');
      item.correct('안');
    },
    '안',
  ],
  [
    'the same word from the clipboard, later',
    both,
    'tomatoes',
    (item) => {
      item.catchUp();
      jest.advanceTimersByTime(400);
      item.type('tomatoes');
    },
    'tomatoes',
  ],
])('%s', (_, systems, before, happens, expected) => {
  test.each(systems)('right after the app has emptied the field (%s)', (system) => {
    jest.replaceProperty(Platform, 'OS', system);
    render(<Field />);
    const item = phoneField('Item');
    item.type(...before);
    fireEvent.press(screen.getByText('Clear'));
    happens(item);
    expect(item.value()).toBe(expected);
  });
});
