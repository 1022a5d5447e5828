import { type Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { MIB, tooLarge } from '../server/bodies';
import { sendBytes } from '../server/bytes';
import { allowLocalOrigins } from '../server/listen';
import type { Caller } from '../types';
import { ApiError } from '../types';
import type { Details, FileRecord, FileStore } from './files';
import { createUnfinished } from './unfinished';
import { isFileName, readDetails, readMultipart } from './upload';

type Options = {
  files: FileStore;
  verify: (token: string) => Caller;
  mayWrite: (path: string, caller: Caller) => boolean;
};

/** Videos are the largest files. */
const LARGEST_FILE = 200 * MIB;
export const storageBodyLimit = (path: string) => (path.endsWith('/o') ? LARGEST_FILE + MIB : MIB);

/** File storage as the Firebase SDK calls it. There is one bucket, whatever name it is called by. */
export function createStorageServer({ files, verify, mayWrite }: Options): Hono {
  const uploads = createUnfinished(2 * LARGEST_FILE);
  const app = new Hono();
  app.use(allowLocalOrigins);

  app.get('/v0/b/:bucket/o', (context) => {
    const { prefix = '', delimiter = '', pageToken, maxResults } = context.req.query();
    // Paths are all that keeps a private photo private, so only those who fill a folder see into it.
    checkWriter(context, `${prefix}*`);
    const page = files.list(prefix, delimiter, Number(maxResults) || 1000, pageToken);
    const bucket = context.req.param('bucket');
    const items = page.files.map((name) => ({ name, bucket }));
    return context.json({ prefixes: page.folders, items, nextPageToken: page.next });
  });

  app.post('/v0/b/:bucket/o', async (context) => {
    const uploadId = context.req.query('upload_id');
    if (uploadId) return continueUpload(context, uploadId);
    const path = context.req.query('name') ?? '';
    const caller = checkWriter(context, path);
    if (!isFileName(path)) throw new ApiError(400, 'This is no name for a file.');
    const contentType = context.req.header('content-type') ?? '';
    const body = await readBody(context);
    switch (context.req.header('x-goog-upload-protocol')) {
      case 'multipart': {
        const { details, content } = readMultipart(body, contentType);
        return save(context, path, caller, content, details);
      }
      case 'resumable':
        return startUpload(context, path, caller, readDetails(body.toString()));
      default:
        return save(context, path, caller, body, { contentType });
    }
  });

  app.get('/v0/b/:bucket/o/:path', (context) => {
    const file = existing(pathOf(context));
    return context.req.query('alt') === 'media'
      ? send(context, file)
      : context.json(describe(context, file));
  });

  app.patch('/v0/b/:bucket/o/:path', async (context) => {
    const path = pathOf(context);
    checkWriter(context, path);
    existing(path);
    const file = files.describe(path, readDetails(await context.req.text()));
    return context.json(describe(context, file ?? existing(path)));
  });

  app.delete('/v0/b/:bucket/o/:path', (context) => {
    const path = pathOf(context);
    checkWriter(context, path);
    existing(path);
    files.remove(path);
    return context.body(null, 204);
  });

  app.get('/:bucket/*', (context) => {
    const [, ...path] = new URL(context.req.url).pathname.slice(1).split('/');
    return send(context, existing(decodeURIComponent(path.join('/'))));
  });

  app.onError((error, context) => {
    if (!(error instanceof ApiError)) console.error(error);
    const code = error instanceof ApiError ? error.status : 500;
    return context.json({ error: { code, message: error.message } }, code as ContentfulStatusCode);
  });

  return app;

  function existing(path: string): FileRecord {
    const file = files.info(path);
    if (!file) throw new ApiError(404, 'There is no such file.');
    return file;
  }

  /** The SDK says `Firebase TOKEN`, the phone's own uploader `Bearer TOKEN`. */
  function checkWriter(context: Context, path: string): Caller {
    const token = /^(?:Firebase|Bearer) (.+)$/.exec(context.req.header('authorization') ?? '')?.[1];
    if (!token) throw new ApiError(401, 'Sign in to change files.');
    return checkCaller(path, callerOf(token));
  }

  function checkCaller(path: string, caller: Caller): Caller {
    if (mayWrite(path, caller)) return caller;
    throw new ApiError(403, 'You may not change this file.');
  }

  /** While the bytes came, what they belong to may have been deleted, and its files with it. */
  function save(
    context: Context,
    path: string,
    caller: Caller,
    content: Uint8Array,
    details: Details,
  ) {
    checkCaller(path, caller);
    return context.json(describe(context, files.save(path, content, details)));
  }

  function callerOf(token: string): Caller {
    try {
      return verify(token);
    } catch {
      throw new ApiError(401, 'The sign-in has expired.');
    }
  }

  function startUpload(context: Context, path: string, caller: Caller, details: Details) {
    const id = uploads.start(path, details, caller);
    const address = new URL(context.req.url);
    address.search = new URLSearchParams({ name: path, upload_id: id }).toString();
    context.header('X-Goog-Upload-URL', address.href);
    context.header('X-Goog-Upload-Status', 'active');
    return context.json({});
  }

  /** The id is known to nobody but the person who started the upload, so it needs no token. */
  async function continueUpload(context: Context, id: string) {
    const upload = uploads.get(id);
    const commands = (context.req.header('x-goog-upload-command') ?? '').split(/,\s*/);
    if (commands.includes('cancel')) {
      uploads.end(id);
      context.header('X-Goog-Upload-Status', 'cancelled');
      return context.json({});
    }
    if (commands.includes('upload')) {
      const chunk = await readBody(context);
      // It may have ended while the bytes came.
      uploads.get(id);
      if (Number(context.req.header('x-goog-upload-offset')) !== upload.size) {
        throw new ApiError(400, `The upload goes on at byte ${upload.size}.`);
      }
      if (upload.size + chunk.length > LARGEST_FILE) {
        uploads.end(id);
        throw new ApiError(413, tooLarge(LARGEST_FILE));
      }
      uploads.add(id, upload, chunk);
    }
    context.header('X-Goog-Upload-Size-Received', String(upload.size));
    if (!commands.includes('finalize')) {
      context.header('X-Goog-Upload-Status', 'active');
      return context.json({});
    }
    uploads.end(id);
    context.header('X-Goog-Upload-Status', 'final');
    const { path, caller, chunks, details } = upload;
    return save(context, path, caller, Buffer.concat(chunks), details);
  }

  function send(context: Context, file: FileRecord) {
    const etag = `"${file.etag}"`;
    context.header('ETag', etag);
    // An address with a token changes when the file does; one without has to be asked again.
    const fresh = context.req.query('token') === file.token ? 'public, max-age=86400' : 'no-cache';
    context.header('Cache-Control', file.cacheControl ?? fresh);
    context.header('X-Content-Type-Options', 'nosniff');
    // A page that somebody uploaded must not run as one of ours.
    context.header(
      'Content-Security-Policy',
      "default-src 'none'; style-src 'unsafe-inline'; sandbox",
    );
    // A browser takes the type of a 304 for that of its copy, and shows no picture that is "text".
    context.header('Content-Type', file.contentType);
    if (context.req.header('if-none-match') === etag) return context.body(null, 304);

    if (file.contentDisposition) context.header('Content-Disposition', file.contentDisposition);
    return sendBytes(context, file.size, (start, length) =>
      files.content(file.path, start, length),
    );
  }
}

/** Slashes of the path arrive encoded, so that it is one segment. */
const pathOf = (context: Context) => context.req.param('path') ?? '';

const readBody = async (context: Context) => Buffer.from(await context.req.arrayBuffer());

function describe(context: Context, file: FileRecord) {
  return {
    name: file.path,
    bucket: context.req.param('bucket'),
    generation: String(file.updated),
    metageneration: '1',
    size: String(file.size),
    contentType: file.contentType,
    cacheControl: file.cacheControl,
    contentDisposition: file.contentDisposition,
    metadata: file.customMetadata,
    etag: file.etag,
    timeCreated: new Date(file.created).toISOString(),
    updated: new Date(file.updated).toISOString(),
    downloadTokens: file.token,
  };
}
