import { startWithPeople } from '#/testing/people';
import {
  applyCreator,
  approveCreatorApplication,
  approveSocialLinkRequest,
  checkApplicationStatus,
  findCreatorsBySocialLink,
  rejectCreatorApplication,
  submitSocialLinkRequest,
} from './applications';
import {
  createNewCreator,
  fetchActiveCreatorsPaged,
  getAllCreators,
  getCreatorByUserId,
  getCreatorNamesByCreatorIds,
  getCreatorsByCreatorIds,
  updateCreator,
} from './creators';
import {
  addCreatorFollow,
  cancelSyncJob,
  getSyncStatus,
  removeCreatorFollow,
  syncCreatorRecipes,
  updateCreatorsDisplayPriorityBatch,
} from './sync';

type People = Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben' | 'admin'>>>;
let { backend, uidOf, signIn } = {} as People;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben', 'admin'));
  backend.services.accounts.setClaims(uidOf('admin'), { adminRole: 'team' });
});
afterAll(() => backend.close());
beforeEach(async () => {
  const { store } = backend.services;
  for (const { path } of store.query({ from: 'creators' })) store.delete(path);
  await signIn('anna');
});

const fieldsOf = (path: string) => backend.services.store.get(path)?.fields;
const link = (platform: string, address: string) => ({ platform, link: address });

/** Active creators c1, c2 and so on, the first with the most followers and listed last. */
function list(count: number) {
  for (let index = 1; index <= count; index++) {
    backend.services.store.set(`creators/c${index}`, {
      name: `Cook ${index}`,
      user_id: `user ${index}`,
      status: 'active',
      display_priority: index,
      followers: count - index,
    });
  }
}

test('more creators are read at once than one query can name', async () => {
  list(45);
  const ids = Array.from({ length: 50 }, (_, index) => `c${index + 1}`);
  expect(await getCreatorsByCreatorIds(ids)).toHaveLength(45);
  expect(await getCreatorNamesByCreatorIds(['c45', 'c50'])).toEqual({ c45: 'Cook 45' });
  const { creators, ...rest } = await getAllCreators(20, 40);
  expect([creators.map(({ uid }) => uid), rest]).toEqual([
    ['c41', 'c42', 'c43', 'c44', 'c45'],
    { hasMore: false, total: 45 },
  ]);
});

test('a nameless creator does not end the directory', async () => {
  list(5);
  backend.services.store.update('creators/c4', { name: ' ' });
  const first = await fetchActiveCreatorsPaged(3);
  const second = await fetchActiveCreatorsPaged(3, first.lastDoc);
  expect(
    [first, second].map(({ creators, hasMore }) => [creators.map(({ uid }) => uid), hasMore]),
  ).toEqual([
    [['c5', 'c3'], true],
    [['c2', 'c1'], false],
  ]);
});

test('an application makes one page, however often it is approved', async () => {
  const { application_id: id = '' } = await applyCreator(uidOf('anna'), {
    name: 'Anna',
    website: 'anna.example',
    email: 'anna@home.example',
    phone: '0123',
  });
  expect(await checkApplicationStatus(uidOf('anna'))).toBe('pending');
  expect((await approveCreatorApplication(id, uidOf('anna'))).success).toBe(false);

  await signIn('admin');
  const approvals = await Promise.all([1, 2].map(() => approveCreatorApplication(id, 'admin')));
  expect(approvals.map(({ success }) => success)).toContain(true);
  expect((await approveCreatorApplication(id, 'admin')).error).toMatch('already approved');
  expect((await rejectCreatorApplication(id, 'admin', 'No')).success).toBe(false);
  const page = await getCreatorByUserId(uidOf('anna'));
  expect(page).toMatchObject({ name: 'Anna', website: 'anna.example', status: 'offline' });
  expect(JSON.stringify(page)).not.toMatch(/home\.example|0123/);
  expect(fieldsOf(`users/${uidOf('anna')}`)?.is_creator).toBe(true);
  await signIn('anna');
  expect(await checkApplicationStatus(uidOf('anna'))).toBe('approved');
});

test('links show at once and are verified by an administrator', async () => {
  const creatorId = await createNewCreator(uidOf('anna'));
  const submit = async (...links: ReturnType<typeof link>[]) => {
    const { message, error } = await submitSocialLinkRequest(creatorId, uidOf('anna'), links);
    return message || error;
  };
  const tiktok = link('tiktok', 'https://www.tiktok.com/@anna?utm_source=x');
  expect(await submit(link('link', 'https://anna.example'))).toBe('Link added to your profile.');
  expect(await submit(tiktok)).toBe(
    'Social link added to your profile and submitted for channel approval.',
  );
  expect(await submit(link('tiktok', 'https://tiktok.com/@anna/'))).toBe(
    'You already have a pending approval request for this link.',
  );
  const [request] = backend.services.store.query({ from: 'creators_edit_applications' });
  expect((await approveSocialLinkRequest(request?.id ?? '', 'anna')).success).toBe(false);

  await signIn('admin');
  expect((await approveSocialLinkRequest(request?.id ?? '', 'admin')).success).toBe(true);
  expect((await approveSocialLinkRequest(request?.id ?? '', 'admin')).error).toMatch('already');
  expect(await findCreatorsBySocialLink('https://tiktok.com/@anna', '')).toMatchObject({
    disassociatedMatches: [],
    userBackedMatch: { creatorId },
  });

  await signIn('anna');
  expect(await submit(link('link', 'https://new.example'), tiktok)).toBe(
    'This link is already verified as a channel.',
  );
  const many = Array.from({ length: 10 }, (_, index) => link('link', `https://${index}.example`));
  expect(await submit(...many)).toBe('Maximum 12 social links allowed. You currently have 3.');
  expect(fieldsOf(`creators/${creatorId}`)?.social_links).toHaveLength(3);
});

test('only the owner changes a page, and nobody lists themselves', async () => {
  const creatorId = await createNewCreator(uidOf('anna'));
  await updateCreator(creatorId, { name: 'Anna' });
  await expect(updateCreator(creatorId, { status: 'active' })).rejects.toThrow();
  await signIn('ben');
  await expect(updateCreator(creatorId, { name: 'Ben' })).rejects.toThrow();
  expect(fieldsOf(`creators/${creatorId}`)?.name).toBe('Anna');
});

test('a follow counts once, also when it is pressed twice', async () => {
  list(1);
  const followers = () => fieldsOf('creators/c1')?.followers;
  await Promise.all([addCreatorFollow(uidOf('anna'), 'c1'), addCreatorFollow(uidOf('anna'), 'c1')]);
  await signIn('ben');
  await addCreatorFollow(uidOf('ben'), 'c1');
  expect(followers()).toBe(2);
  await removeCreatorFollow(uidOf('ben'), 'c1');
  await removeCreatorFollow(uidOf('ben'), 'c1');
  expect(followers()).toBe(1);
});

test('recipes are brought in by one job at a time', async () => {
  const creatorId = await createNewCreator(uidOf('anna'));
  const sync = () => syncCreatorRecipes(creatorId);
  expect((await sync()).error).toMatch('No Instagram or TikTok accounts');
  await updateCreator(creatorId, { social_links: [link('tiktok', 'https://anna.example')] });
  const { data } = await sync();
  expect((await getSyncStatus(data?.sync_id ?? '')).data).toMatchObject({
    status: 'failed',
    message: expect.stringMatching('cannot read accounts'),
  });

  backend.services.store.update(`creator_sync_jobs/${data?.sync_id}`, { status: 'in_progress' });
  expect((await sync()).error).toMatch('A sync job is already in_progress.');
  expect((await cancelSyncJob(data?.sync_id ?? '')).success).toBe(true);
  expect((await cancelSyncJob(data?.sync_id ?? '')).error).toMatch('with status: cancelled');
  expect(await getSyncStatus('gone')).toEqual({ success: true });
});

test('administrators order the directory', async () => {
  list(3);
  await signIn('admin');
  const entries = [7, -5, 999_999].map((displayPriority, index) => ({
    creatorId: `c${index + 1}`,
    displayPriority,
  }));
  expect(await updateCreatorsDisplayPriorityBatch(entries)).toEqual({
    success: false,
    updated: 2,
    failed: 1,
    errors: [{ creatorId: 'c2', error: 'Display priority must be a non-negative number' }],
    message: 'Updated 2 creator(s), 1 failed',
  });
  expect((await fetchActiveCreatorsPaged()).creators.map(({ uid }) => uid)).toEqual([
    'c3',
    'c1',
    'c2',
  ]);
});
