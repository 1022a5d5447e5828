import { withoutMuddle } from './title';

const word = (text: string, [x0, x1]: number[], [y0, y1]: number[]) => ({
  text,
  confidence: 92,
  bbox: { x0, x1, y0, y1 } as never,
});

test('a title is no word that reaches over the line below it, but an ingredient may hold a scrap', () => {
  const title = [word('Lemon', [0, 150], [0, 110]), word('Pie', [160, 250], [0, 110])];
  const below = [word('Serves', [10, 80], [80, 105]), word('four', [170, 200], [80, 105])];
  const item = [word('2', [0, 10], [200, 220]), word('eggs', [20, 90], [200, 250])];
  const next = [word('oil', [30, 60], [230, 250])];
  expect(withoutMuddle([title, below, item, next])).toEqual([below, item, next]);
});
