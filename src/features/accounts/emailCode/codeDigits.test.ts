import { editBox, pressKey } from './codeDigits';

test.each([
  ['a digit goes on to the next box', '12', 2, '3', '123', 3],
  ['the last digit leaves the boxes', '12345', 5, '6', '123456', 6],
  ['another digit in a full box replaces it', '123456', 1, '29', '193456', 2],
  ['the same one typed before it, too', '123456', 1, '92', '193456', 2],
  ['an emptied box closes up', '123456', 2, '', '12456', 2],
  ['a digit beyond the end joins the others', '1', 4, '2', '12', 5],
  ['a pasted code spreads', '', 0, 'Code: 12-34 56', '123456', 6],
  ['what is too much falls away', '12', 2, '987654', '129876', 6],
])('%s', (_, code, box, text, expected, nextBox) => {
  expect(editBox({ code, box, text }, 6)).toEqual({ code: expected, nextBox });
});

test('letters change nothing', () => {
  expect(editBox({ code: '12', box: 2, text: 'x' }, 6)).toBeUndefined();
});

test.each([
  [
    'backspace in an empty box takes the digit before it',
    '123',
    3,
    'Backspace',
    { code: '12', nextBox: 2 },
  ],
  ['backspace in a full box is left to the box', '123', 2, 'Backspace', undefined],
  ['backspace before the first digit does nothing', '', 0, 'Backspace', undefined],
  ['the digit that a box shows leads on', '123', 1, '2', { code: '123', nextBox: 2 }],
  ['another digit is left to the box', '123', 1, '7', undefined],
])('%s', (_, code, box, key, expected) => {
  expect(pressKey({ code, box, key })).toEqual(expected);
});
