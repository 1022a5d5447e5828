import type { MediaItem } from '#/core/recipes/records';
import * as files from '#/platform/media/files';
import { shrinkImage } from '#/platform/media/images';
import { startWithPeople } from '#/testing/people';
import { isRecipeMediaUploadError } from './recipeMedia';
import {
  type MediaUploadProgress,
  processAndUploadMedia,
  uploadMediaWithThumbnails,
} from './upload';

type Posting = Parameters<typeof files.postFile>[2];

// The device: a file's address is also what stands in it.
jest.mock('#/platform/media/files', () => ({
  uploadsSideBySide: false,
  fileInfo: jest.fn(async () => ({ exists: true, size: 0 })),
  deleteFile: jest.fn(async () => {}),
  postFile: jest.fn(async (source: string, url: string, { headers, onPercent }: Posting) => {
    onPercent?.(50);
    if (source.includes('broken')) return { status: 403, body: 'This file is refused.' };
    const response = await fetch(url, { method: 'POST', headers, body: source });
    return { status: response.status, body: await response.text() };
  }),
}));
jest.mock('#/platform/media/images', () => ({
  shrinkImage: jest.fn(async (uri: string, sides: number[]) =>
    sides.map((side) => ({ uri: `${uri} at ${side}` })),
  ),
}));
jest.mock('#/platform/media/videoStill', () => ({
  videoStill: async (uri: string) => `still of ${uri}`,
}));

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;
let folder: string;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  await signIn('anna');
  folder = `users/${uidOf('anna')}/plates/p1`;
});
afterAll(() => backend.close());
beforeEach(() => jest.clearAllMocks());

const photo = (id: string, more: MediaItem = {}): MediaItem => ({
  id,
  type: 'photo',
  local_uri: `file:///${id}.PNG`,
  ...more,
});
const contentOf = (path: string | null | undefined) =>
  Buffer.from(backend.services.files.read(path ?? '')?.bytes ?? []).toString();

test('a photo is stored with its reduced copies, under a safe name', async () => {
  const [stored] = await processAndUploadMedia(folder, [photo('a b/1', { blob: undefined })]);
  expect(stored).toEqual({
    id: 'a b/1',
    type: 'photo',
    local_uri: null,
    saved: true,
    storage_path: `${folder}/media/a_b_1.png`,
    thumbnails: {
      '300x300': `${folder}/media/thumbs/a_b_1_300x300.jpg`,
      '720x720': `${folder}/media/thumbs/a_b_1_720x720.jpg`,
    },
  });
  expect(contentOf(stored?.storage_path)).toBe('file:///a b/1.PNG');
  expect(contentOf(stored?.thumbnails?.['300x300'])).toBe('file:///a b/1.PNG at 300');
});

test('a photo that the device cannot draw is stored as it is', async () => {
  jest.mocked(shrinkImage).mockRejectedValueOnce(new Error('Unknown format'));
  const [stored] = await processAndUploadMedia(folder, [photo('odd')]);
  expect(stored).toMatchObject({ saved: true, storage_path: `${folder}/media/odd.png` });
  expect(stored?.thumbnails).toBeUndefined();
});

test('a video in the file storage reports its progress and gets stills', async () => {
  const onPercent = jest.fn();
  const video: MediaItem = { id: 'clip', type: 'video', local_uri: 'file:///clip' };
  const { storage_path, thumbnails } = await uploadMediaWithThumbnails(folder, video, onPercent);
  expect(storage_path).toBe(`${folder}/media/clip.mp4`);
  expect(contentOf(thumbnails?.['720x720'])).toBe('still of file:///clip at 720');
  expect(onPercent.mock.calls).toEqual([[50]]);
});

describe('several items, one of which fails', () => {
  const items = [photo('one'), photo('broken'), photo('three')];

  test('the others are stored in turn, and that one is missing', async () => {
    const steps: MediaUploadProgress[] = [];
    const stored = await processAndUploadMedia(folder, items, (step) => steps.push(step));
    expect(stored.map(({ id }) => id)).toEqual(['one', 'three']);
    expect(steps.map(({ index, total, itemPercent }) => [index, total, itemPercent])).toEqual([
      [0, 3, 0],
      [0, 3, 100],
      [1, 3, 0],
      [2, 3, 0],
      [2, 3, 100],
    ]);
  });

  test('where every photo counts the whole fails, after all were tried', async () => {
    const options = { throwOnPhotoUploadFailure: true };
    const error = await processAndUploadMedia(folder, items, undefined, options).catch((e) => e);
    expect(isRecipeMediaUploadError(error)).toBe(true);
    expect(contentOf(`${folder}/media/three.png`)).toBe('file:///three.PNG');
  });

  test('a video that fails says so itself', async () => {
    const video = photo('video', { type: 'video' });
    await expect(processAndUploadMedia(folder, [video, photo('four')])).rejects.toThrow(
      'Video file is empty or could not be read',
    );
    expect(contentOf(`${folder}/media/four.png`)).toBe('file:///four.PNG');
  });
});

test('nothing is uploaded for items that are stored or elsewhere, nor when a video is refused', async () => {
  const kept: MediaItem[] = [
    photo('old', { storage_path: 'recipes/1/old.jpg' }),
    { id: 'web', download_url: 'https://example.com/1.jpg' },
  ];
  expect(await processAndUploadMedia(folder, kept)).toEqual([
    { ...kept[0], local_uri: null },
    kept[1],
  ]);
  await expect(
    processAndUploadMedia(folder, [photo('new'), photo('v', { type: 'video' })], undefined, {
      photosOnly: true,
    }),
  ).rejects.toThrow('Videos cannot be added to recipes. Please choose photos instead.');
  expect(files.postFile).not.toHaveBeenCalled();
});
