import { deleteFile } from '#/platform/media/files';

import { withSmallCopy } from './smallCopy';

const mockSizes: Record<string, number> = { 'avatar.png': 9000, 'scroll.png, 720, webp': 0 };
jest.mock('#/platform/media/files', () => ({
  fileInfo: async (uri: string) => ({ exists: true, size: mockSizes[uri] ?? 4_000_000 }),
  deleteFile: jest.fn(async () => {}),
}));
jest.mock('#/platform/media/images', () => ({
  async shrinkImage(uri: string, [side]: number[], format: string) {
    if (uri === 'odd.heic') throw new Error('Unknown format');
    const height = uri === 'roll.png' ? 20_000 : side;
    return [{ uri: `${uri}, ${side}, ${format}`, width: side, height }];
  },
}));

test.each<[string, copy: string | undefined, made?: string]>([
  ['photo.heic', 'photo.heic, 720, jpeg'],
  ['cutout.PNG', 'cutout.PNG, 720, webp'],
  ['sticker.gif', 'sticker.gif, 720, webp'],
  ['data:image/png;base64,AA', 'data:image/png;base64,AA, 720, webp'],
  // Small, not to be drawn, and too long on a phone and in a browser.
  ['avatar.png', undefined],
  ['odd.heic', undefined],
  ['scroll.png', undefined, 'scroll.png, 720, webp'],
  ['roll.png', undefined, 'roll.png, 720, webp'],
])('of %s goes up: %s', async (uri, copy, made = copy) => {
  const deleted = jest.mocked(deleteFile).mockClear();
  const sending = withSmallCopy(uri, 720, async (given) => {
    expect(given?.uri).toBe(copy);
    // Another try may want it until here.
    expect(deleted).not.toHaveBeenCalled();
    throw new Error('The connection is lost');
  });
  await expect(sending).rejects.toThrow('lost');
  expect(deleted.mock.calls.flat()).toEqual(made ? [made] : []);
});
