/*
 * Runs saving and deleting against a test backend with one signed-in person, and checks the result
 * in the stored documents and files. The tests share that person and build on each other: the
 * first stores a banner, the second recrops it, the failures must leave the recropped one, and the
 * last deletes it. They therefore need their order, and one of the later tests can't run alone.
 */
import { store } from '#/core/store/store';
import { t } from '#/i18n';
import { startWithPeople } from '#/testing/people';

import {
  deleteProfileBanner,
  type ProfileBannerSaveSource,
  saveProfileBanner,
} from './bannerStorage';

// The browser's way to read and post files works here; one file never arrives.
jest.mock('#/platform/media/files', () => {
  // Jest lifts this mock above the imports, so the factory has to load the real module and build
  // the refusal within itself.
  const files = jest.requireActual('#/platform/media/files.web');
  const refused = { status: 403, body: 'Refused' };
  return {
    ...files,
    // The content 'broken' marks the file that is answered with 403; any other source goes through
    // the real postFile.
    postFile: (source: string, ...rest: unknown[]) =>
      source === 'data:,broken' ? refused : files.postFile(source, ...rest),
  };
});

type People = Awaited<ReturnType<typeof startWithPeople<'anna'>>>;
/**
 * The empty object lets this line run at load; the real values come in beforeAll. The helpers
 * below read them when called, so none may be used before that.
 */
let { backend, uidOf, signIn } = {} as People;
let userId: string;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  userId = uidOf('anna');
  await signIn('anna');
});
afterAll(() => backend.close());

const { dispatch } = store;
/**
 * The content travels inside the address itself, so a test can compare the stored bytes with the
 * word it passed.
 */
const image = (content: string) => ({ uri: `data:,${content}`, width: 4, height: 3 });
const save = (source: ProfileBannerSaveSource, shown: string, whole?: string) =>
  saveProfileBanner({
    userId,
    asset: image(shown),
    originalAsset: whole ? image(whole) : undefined,
    source,
    dispatch,
    t,
  });
const fields = (path: string) => backend.services.store.get(path)?.fields ?? {};
const banner = () => {
  const { profile_banner, profile_banner_original } = fields(`users/${userId}`);
  return [profile_banner, profile_banner_original];
};
/**
 * A file that doesn't exist reads as an empty text instead of throwing.
 */
const fileAt = (name: string) =>
  Buffer.from(backend.services.files.read(`users/${userId}/${name}`)?.bytes ?? []).toString();

test('a banner is stored with its whole photo, and visitors see it', async () => {
  const { resolvedUrl, saveError } = await save('add', 'part', 'photo');
  expect(saveError).toBeNull();
  expect(await (await fetch(String(resolvedUrl))).text()).toBe('part');
  expect(banner()).toEqual([resolvedUrl, expect.stringContaining('profile_banner_original')]);
  expect(fields(`public/${userId}`).profile_banner).toBe(resolvedUrl);
});

// No whole photo is passed here, which a recrop allows; the one from the first test must survive
// in both the document and the files.
test('another part of the same photo has a new address, and the photo stays', async () => {
  const [before, whole] = banner();
  const { resolvedUrl } = await save('recrop', 'other part');
  expect(resolvedUrl).not.toBe(before);
  expect(banner()).toEqual([resolvedUrl, whole]);
  expect(fileAt('profile_banner_original')).toBe('photo');
});

// The whole photo goes up first, so in the second case the new part is never sent. The third fails
// before any upload.
test.each([
  ['the banner never arrives', 'broken', 'new photo'],
  ['the photo never arrives', 'new part', 'broken'],
  ['there is no photo', 'new part', undefined],
])('the old banner stays when %s', async (_, shown, whole) => {
  const before = banner();
  expect(await save('replace', shown, whole)).toEqual({
    resolvedUrl: null,
    saveError: 'Could not save your banner. Please try again.',
  });
  expect(banner()).toEqual(before);
  expect(fileAt('profile_banner')).toBe('other part');
});

test('a deleted banner is gone for visitors too', async () => {
  expect(await deleteProfileBanner({ userId, dispatch })).toBe(true);
  expect(banner()).toEqual([null, null]);
  expect(fields(`public/${userId}`).profile_banner).toBeNull();
});
