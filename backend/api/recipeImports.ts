import {
  cancelJob,
  isOpen,
  type Job,
  jobEnd,
  newPhotoPath,
  readJob,
  type Source,
  startImport,
} from '../import/jobs';
import { readLink } from '../import/sources';
import { newId } from '../recipes/documents';
import { rehearse } from '../samples/rehearsals';
import { ApiError, type ApiRequest, type ApiRoutes } from '../types';
import { idIn, textIn } from './input';
import { creatorPage } from './recipeAccess';

const MAX_PHOTOS = 3;
const MAX_PHOTO_BYTES = 10 * 1024 * 1024;

/** Hands links, texts and photos over to be read, and answers what became of them. */
export const recipeImportRoutes: ApiRoutes = {
  'POST /process_recipe_async': async (request) => {
    const { caller, body, services } = request;
    const url = linkIn(body);
    await rehearse(url, services.settings);
    const [job] = startOnce(request, () => [startImport(services, caller.uid, { url })]);
    return {
      data: {
        processing_id: job?.id,
        user_kitchen_recipe_doc_id: job?.entry_id,
        recipe_id: job?.recipe_id,
        status: job?.status,
      },
    };
  },
  'POST /process_recipe': async (request) => ({
    data: await importNow(request, { url: linkIn(request.body) }),
  }),
  'POST /process_recipe_creator': async (request) => ({
    data: await importNow(request, { url: linkIn(request.body) }, creatorPage(request)),
  }),

  'POST /process_recipe_text_async': (request) => {
    const { caller, body, services } = request;
    const [job] = startOnce(request, () => [startImport(services, caller.uid, textSource(body))]);
    return { success: true, userKitchenRecipeDocUid: job?.entry_id };
  },
  'POST /process_recipe_text': async (request) => ({
    success: true,
    userKitchenRecipeDocUid: (await importNow(request, textSource(request.body))).recipe_id,
  }),
  'POST /process_recipe_text_creator': async (request) => {
    const page = creatorPage(request);
    const data = await importNow(request, textSource(request.body), page);
    return { success: true, userKitchenRecipeDocUid: data.recipe_id };
  },

  'POST /process_recipe_image_async': (request) => {
    const { caller, body, services } = request;
    const photos = readPhotos(body.encodedImages);
    const groups = body.processSeparately === true ? photos.map((photo) => [photo]) : [photos];
    const start = (group: typeof photos) => {
      const recipeId = newId();
      const paths = group.map(({ bytes, type }) => {
        const path = newPhotoPath(recipeId);
        services.files.write(path, bytes, type);
        return path;
      });
      return startImport(services, caller.uid, { photos: paths, recipeId });
    };
    const entries = startOnce(request, () => groups.map(start)).map((job) => ({
      userKitchenRecipeDocUid: job.entry_id,
    }));
    if (entries.length !== 1) return { success: true, multiple: true, entries };
    return { success: true, ...entries[0] };
  },

  'POST /request_validate_web': async ({ body, services: { settings } }) => {
    const found = await readLink(linkIn(body), settings, AbortSignal.timeout(8000)).catch(
      () => null,
    );
    return { result: found ? 1 : 0 };
  },

  'POST /cancel_processing_import': (request) => {
    const job = ownJob(request);
    // The app also asks when it removes the entry of an import that has failed.
    if (isOpen(job)) cancelJob(request.services.store, job.id);
    return { success: true };
  },
  'POST /get_processing_status': (request) => {
    const { status, recipe_id, error } = ownJob(request);
    return { data: { status, recipe_id, ...(error && { error, developer_context: error }) } };
  },
};

/** The app sends an import again under its key when the answer got lost: that starts nothing new. */
function startOnce({ caller, body, services: { store } }: ApiRequest, start: () => Job[]): Job[] {
  if (body.import_key === undefined) return start();
  const person = `users/${caller.uid}`;
  const path = `${person}/import_keys/${idIn(body, 'import_key')}`;
  const known = store.get(path)?.fields.jobs as string[] | undefined;
  const earlier = (known ?? [])
    .flatMap((id) => readJob(store, id) ?? [])
    .filter((job) => store.get(`${person}/recipes/${job.entry_id}`));
  // A starting app sends it by itself: whatever became of it stays so.
  if (known && body.is_resent === true) return earlier;
  // What has failed or was removed since, the person asks for anew.
  const useful = earlier.filter(({ status }) => status !== 'failed');
  if (useful.length > 0) return useful;
  const jobs = start();
  store.set(path, { jobs: jobs.map(({ id }) => id) });
  return jobs;
}

async function importNow(
  { caller, services }: ApiRequest,
  source: Source,
  creator?: Job['creator'],
) {
  const { id } = startImport(services, caller.uid, source, creator);
  const job = await jobEnd(services.store, id);
  if (job?.status === 'completed') return { recipe_id: job.recipe_id, processing_id: id };
  throw new ApiError(422, 'No recipe could be read from this.', { code_name: job?.error });
}

function ownJob({ caller, body, services: { store } }: ApiRequest): Job {
  const job = readJob(store, idIn(body, 'processing_id'));
  if (job?.user_id === caller.uid) return job;
  throw new ApiError(404, 'There is no such import.');
}

function linkIn(body: Record<string, unknown>): string {
  const url = textIn(body, 'url');
  if (URL.canParse(url) && /^https?:/i.test(url)) return url;
  throw new ApiError(400, 'This is not a web link.');
}

function textSource(body: Record<string, unknown>) {
  const text = textIn(body, 'text');
  if (text) return { text };
  throw new ApiError(400, 'The text is empty.');
}

function readPhotos(images: unknown) {
  if (!Array.isArray(images) || images.length === 0 || images.length > MAX_PHOTOS) {
    throw new ApiError(400, `Send one to ${MAX_PHOTOS} photos.`);
  }
  return images.map((image) => {
    const [, type = '', data = ''] =
      /^data:(image\/[\w+.-]+);base64,(.+)$/s.exec(String(image)) ?? [];
    const bytes = Buffer.from(data, 'base64');
    if (bytes.length === 0) throw new ApiError(400, 'A photo could not be read.');
    if (bytes.length > MAX_PHOTO_BYTES) throw new ApiError(413, 'A photo is too large.');
    return { bytes, type };
  });
}
