import { getAnnotation } from './annotation';

test('remarks stand in the order of the line, with readable fractions', () => {
  const line = {
    preparation: { text: ' peeled', starting_index: 30 },
    comment: { text: ', about #1$2 inch thick', starting_index: 8 },
    purpose: { text: '', starting_index: 0 },
  };
  expect(getAnnotation(line)).toBe('about 1/2 inch thick peeled');
});
