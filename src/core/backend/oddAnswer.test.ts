import { until } from '#/testing/backend';
import { startWithPeople } from '#/testing/people';
import { ListenStream } from '../../../backend/firestore/listen';
import { WriteStream } from '../../../backend/firestore/writes';
import { createDocument, getDocument } from './documents';
import { subscribeToCollection } from './live';

type Request = Parameters<ListenStream['receive']>[0];
type Stream = { sendState: (answer: string, id: number) => void };

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;
const { receive } = ListenStream.prototype;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  await signIn('anna');
});
afterAll(() => backend.close());

test('a new document whose first answer was lost is no failure, though it is refused when it comes again', async () => {
  const { receive: take } = WriteStream.prototype;
  const taking = jest.spyOn(WriteStream.prototype, 'receive');
  taking.mockImplementation(function (this: WriteStream, request) {
    const unheard = Object.assign(Object.create(this), { send: () => {} });
    if (request.writes) take.call(unheard, request);
    take.call(this, request);
  });
  const path = `users/${uidOf('anna')}/following`;
  const id = await createDocument(path, { creator_id: 'page' });
  taking.mockRestore();
  await expect(getDocument(path, id)).resolves.toMatchObject({ creator_id: 'page' });
});

/** Unless `lines` says otherwise, the odd answer comes to each request, and the line is kept. */
test.each<{ what: string; odd: string; to: keyof Request; isEarly?: boolean; lines?: number }>([
  { what: 'confirms a list twice', odd: 'ADD', to: 'addTarget', isEarly: true },
  { what: 'confirms a list behind its items', odd: 'ADD', to: 'addTarget' },
  { what: 'confirms what has just ended', odd: 'ADD', to: 'removeTarget', isEarly: true },
  { what: 'ends twice what has ended', odd: 'REMOVE', to: 'removeTarget' },
  { what: 'ends a list that shows', odd: 'REMOVE', to: 'addTarget', lines: 2 },
])(
  'reading and writing go on when the server $what',
  async ({ what, odd, to, isEarly, lines = 1 }) => {
    const streams = new Set<ListenStream>();
    jest.spyOn(ListenStream.prototype, 'receive').mockImplementation(function (
      this: ListenStream,
      request,
    ) {
      streams.add(this);
      const about = request[to];
      const id = typeof about === 'object' ? about.targetId : about;
      const isOdd = id && streams.size === 1;
      if (isOdd && isEarly) (this as unknown as Stream).sendState(odd, id);
      receive.call(this, request);
      if (isOdd && !isEarly) (this as unknown as Stream).sendState(odd, id);
    });
    const path = `users/${uidOf('anna')}/following`;
    const heard: string[][] = [];
    const stop = subscribeToCollection<{ creator_id: string }>(
      path,
      (records) => heard.push(records.map(({ creator_id }) => creator_id)),
      (error) => heard.push([error.message]),
    );
    await getDocument(path, 'none', { fromServer: true });
    await createDocument(path, { creator_id: what });
    await until(() => heard.at(-1)?.includes(what));
    backend.services.store.set(`${path}/${what}`, { creator_id: `${what}, by another phone` });
    await until(() => heard.at(-1)?.includes(`${what}, by another phone`));
    expect(streams.size).toBe(lines);
    stop();
  },
);
