import { editBox, eraseBefore } from './codeDigits';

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

test('backspace in an empty box takes the digit before it', () => {
  expect(eraseBefore('123', 3)).toEqual({ code: '12', nextBox: 2 });
  expect(eraseBefore('123', 2)).toBeUndefined();
  expect(eraseBefore('', 0)).toBeUndefined();
});
