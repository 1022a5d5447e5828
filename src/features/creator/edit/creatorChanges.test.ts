import { createNewCreator, getCreatorByCreatorId } from '#/core/creators/creators';
import { creatorPicture } from '#/core/creators/picture';
import type { Creator } from '#/core/creators/records';
import { addCreatorFollow } from '#/core/creators/sync';
import { startWithPeople } from '#/testing/people';

import { saveCreator } from './creatorChanges';

// Node sends bytes as a browser does.
jest.mock('#/platform/media/files', () => jest.requireActual('#/platform/media/files.web'));

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'ann' | 'ben'>>>;
beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('ann', 'ben'));
});
afterAll(() => backend.close());

const photo = (colour: string) => ({
  uri: `data:image/png;base64,${Buffer.from(colour).toString('base64')}`,
  mimeType: 'image/png',
  width: 750,
  height: 750,
});

async function anns(fields: object): Promise<Creator> {
  await signIn('ann');
  const id = await createNewCreator(uidOf('ann'));
  backend.services.store.update(`creators/${id}`, { name: 'Ann', status: 'active', ...fields });
  return (await getCreatorByCreatorId(id)) as Creator;
}

test('a save changes what was edited and keeps what came meanwhile', async () => {
  const action = { is_enabled: false, link: 'https://ann.example', mobile: 'm', desktop: 'd' };
  const opened = await anns({ followers: 3, call_to_action: action });

  await signIn('ben');
  await addCreatorFollow(uidOf('ben'), opened.uid);
  backend.services.store.update(`creators/${opened.uid}`, { channels: { tiktok: {} } });

  await signIn('ann');
  await saveCreator(opened, { biography: 'Bakes', pictures: { avatar: photo('red') } });
  const saved = (await getCreatorByCreatorId(opened.uid)) as Creator;
  expect(saved).toMatchObject({
    biography: 'Bakes',
    followers: 4,
    channels: { tiktok: {} },
    call_to_action: action,
    avatar: `creators/${opened.uid}/avatar`,
    header: null,
  });

  // The same place, but another address, or phones would go on showing the old picture.
  await saveCreator(saved, { biography: 'Bakes', pictures: { avatar: photo('blue') } });
  const again = (await getCreatorByCreatorId(opened.uid)) as Creator;
  expect(again.display_media).toHaveLength(1);
  const addresses = [saved, again].map((creator) => creatorPicture(creator)?.storage_path ?? '');
  expect(addresses[0]).not.toBe(addresses[1]);
  expect(await (await fetch(addresses[1] ?? '')).text()).toBe('blue');
});

test('nobody else can save the page or replace its pictures', async () => {
  const page = await anns({});
  await signIn('ben');
  for (const pictures of [{}, { avatar: photo('green') }]) {
    await expect(saveCreator(page, { biography: 'Hi', pictures })).rejects.toThrow();
  }
  expect(await getCreatorByCreatorId(page.uid)).toMatchObject({ biography: '', avatar: null });
  expect(backend.services.files.read(`creators/${page.uid}/avatar`)).toBeUndefined();
});
