import { type AppMessage, createShares } from './shares';

const link = (name: string): AppMessage => ({
  type: 'share',
  share: { url: `https://${name}.test/` },
});

function openApp(shares: ReturnType<typeof createShares>, ...names: string[]) {
  const got: AppMessage[] = [];
  return { got, close: shares.connect(names, (message) => got.push(message)) };
}

test('without an address the app in the console takes it, whoever came later', () => {
  const shares = createShares();
  const inConsole = openApp(shares, 'console');
  const inTab = openApp(shares, '');
  expect(shares.send(link('one'))).toBe(true);
  inConsole.close();
  shares.send(link('two'));
  expect([inConsole.got, inTab.got]).toEqual([[link('one')], [link('two')]]);
});

test('what finds nobody waits for the first app that fits, and comes once', () => {
  const shares = createShares();
  const anna = openApp(shares, '', 'anna');
  expect(shares.send(link('for-bert'), 'bert')).toBe(false);
  anna.close();
  shares.send(link('for-anyone'));
  const bert = openApp(shares, '', 'bert');
  const late = openApp(shares, '', 'bert');
  expect(bert.got).toEqual([link('for-bert'), link('for-anyone')]);
  expect([anna.got, late.got]).toEqual([[], []]);
});
