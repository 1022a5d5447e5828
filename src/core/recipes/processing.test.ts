/*
 * Checks the import and job calls against a spied `httpApi.post`, so that no request leaves the
 * machine. Each test queues the answers that the back end is to give, then looks at what the
 * caller gets and at the recorded calls: their number, bodies and import keys. The queue is used
 * up in order, so the order of calls within a test matters.
 */
import { type HttpApiResult, httpApi } from '#/core/http/httpApi';
import {
  checkIfUrlContainsRecipe,
  importRecipeFromLinkAsync,
  processRecipeNote,
  reprocessRecipeByIdAsync,
  scanRecipeImage,
} from './processing';

jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));

const post = jest.spyOn(httpApi, 'post');
/**
 * The reset also drops recorded calls and unused answers of the test before. An answer is ok
 * unless it says otherwise, so `{}` stands for a success without data.
 */
const answers = (...results: Partial<HttpApiResult>[]) => {
  post.mockReset();
  for (const result of results) post.mockResolvedValueOnce({ ok: true, ...result });
};

const timeOut = { ok: false, error: 'Request timed out' };
const page = 'https://example.com/soup';

test.each<[string, string, Partial<HttpApiResult>[], boolean, number]>([
  ['a recipe after a time-out', page, [timeOut, { result: 1 }], true, 2],
  ['only time-outs', page, [timeOut, timeOut], false, 2],
  ['no recipe', page, [{ result: 0 }], false, 1],
  ['a cancelled check', page, [{ ok: false, error: 'Request was cancelled' }], false, 1],
  ['no whole address', 'example.com/soup', [], false, 0],
])('a page is checked for a recipe: %s', async (_, url, results, found, requests) => {
  answers(...results);
  expect(await checkIfUrlContainsRecipe({ url })).toBe(found);
  expect(post).toHaveBeenCalledTimes(requests);
});

test('an import hands on what the back end says', async () => {
  const data = {
    processing_id: 'p',
    user_kitchen_recipe_doc_id: 'e',
    recipe_id: 'r',
    status: 'odd',
  };
  // One answer for each of the three calls below: a full job, a time-out, and a success without
  // data.
  answers({ data }, timeOut, {});
  expect(await importRecipeFromLinkAsync(page)).toEqual({
    processingId: 'p',
    userKitchenRecipeDocUid: 'e',
    recipeId: 'r',
    status: 'odd',
  });
  // The import service tries again by this text.
  await expect(importRecipeFromLinkAsync(page)).rejects.toThrow(/^Request timed out$/);
  await expect(importRecipeFromLinkAsync(page)).rejects.toThrow('missing response data');
});

test('a job in an unknown state counts as failed', async () => {
  answers({ data: { processing_id: 'p', status: 'queued' } }, { data: {} });
  const options = { allowDestructiveReprocess: true, sourceUrl: ` ${page} ` };
  expect(await reprocessRecipeByIdAsync('r', undefined, options)).toMatchObject({
    status: 'failed',
  });
  expect(post.mock.calls[0]?.[1]).toEqual({
    recipe_id: 'r',
    allow_destructive_reprocess: true,
    source_url: page,
    replace_source_metadata: true,
  });
  await expect(reprocessRecipeByIdAsync('r')).rejects.toThrow('No processing ID');
});

const imports: [string, (content: string) => Promise<unknown>][] = [
  ['link', importRecipeFromLinkAsync],
  ['text', processRecipeNote],
  ['photo', (photo) => scanRecipeImage([photo], 'anna')],
];

test.each(imports)('a %s that arrives over a slow line is not told as failed', async (_, send) => {
  // A new connection goes back and forth a few times before it takes a request.
  const answerMs = 20_000;
  // A call that passes no limit counts as 0 ms here, and so times out too.
  post
    .mockReset()
    .mockImplementation(async (_path, _body, _headers, limitMs = 0) =>
      limitMs < answerMs ? timeOut : { ok: true, data: {} },
    );
  // Link and text reject on a time-out, but a photo resolves with the failed result, which only
  // this check catches.
  expect(await send('pie')).not.toMatchObject({ ok: false });
});

test.each(imports)('a %s keeps its key until the back end has confirmed it', async (_, send) => {
  answers(timeOut, timeOut, { data: {} }, { data: {} });
  for (const content of ['soup', 'cake', 'soup', 'soup']) await send(content).catch(() => {});
  const keys = post.mock.calls.map(([, body]) => (body as { import_key: string }).import_key);
  // Each key becomes the index of its first use. The second soup repeats key 0 because the first
  // timed out; its success ends that key, so the last soup brings a new one at index 3.
  expect(keys.map((key) => keys.indexOf(key))).toEqual([0, 1, 0, 3]);
});
