import { existsSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { type Context, Hono } from 'hono';
import { record } from '#/core/backend/shapes';
import { configNames, type RemoteConfig } from '../config/remoteConfig';
import { fetchPublic } from '../import/fetchPublic';
import { createSamples } from '../samples/server';
import { MIB } from '../server/bodies';
import { allowLocalOrigins } from '../server/listen';
import { answerError, parseJson, readRecord } from '../server/routes';
import { askedUrl, requireThisMachine } from '../server/thisMachine';
import { ApiError, type Services } from '../types';
import type { createAddressBook } from './addressBook';
import { type Feed, openStream } from './feed';
import { mayBeFramed } from './framing';
import type { createMailbox } from './mailbox';
import { createAccount, readNewAccount } from './newAccount';
import type { createRecorder } from './recorder';
import type { createShares, Share } from './shares';
import { sendFile } from './staticFiles';

export type ConsoleOptions = {
  services: Services;
  config: RemoteConfig;
  feed: Feed;
  mail: ReturnType<typeof createMailbox>;
  recorder: ReturnType<typeof createRecorder>;
  shares: ReturnType<typeof createShares>;
  addressBook: ReturnType<typeof createAddressBook>;
  reset: () => Promise<void>;
};

const SHARED_LINKS = [
  '/s/*',
  '/sharefolder',
  '/sharelist',
  '/friendinvite',
  '/grocery-list/invite',
];
/** The pages of the app's web site. */
const WEB_PAGES = [
  '/help',
  '/help/import',
  '/help/shortcut',
  '/cookie-notice',
  '/demo/lemon-chicken',
];
/** What an app on a phone needs. All else is for the developer's own machine. */
const FOR_PHONES = [
  ...[
    ...SHARED_LINKS,
    ...WEB_PAGES,
    ...['/app', '/app/*', '/samples/*', '/console.css', '/pages.css', '/icon.svg'],
  ].map((path) => `GET ${path}`),
  'POST /events',
];
const isForPhones = ({ req }: Context) => {
  const route = `${req.method} ${req.path}`;
  return FOR_PHONES.some((open) =>
    open.endsWith('*') ? route.startsWith(open.slice(0, -1)) : route === open,
  );
};

/** Pictures are shared as text. */
export const consoleBodyLimit = (path: string) => (path === '/share' ? 64 * MIB : MIB);

const publicFolder = join(__dirname, 'public');
const webPages = join(__dirname, '../webPages');
/** Elsewhere for a build of one's own, beside those who use the common one. */
const builtApp = resolve(process.env.TAVO_DIST ?? join(__dirname, '../../dist'));

/** The page on which a developer sees the app and everything around it; scripts use the same addresses. */
export function createConsoleServer(options: ConsoleOptions): Hono {
  const { services, config, feed, mail, recorder, shares, addressBook, reset } = options;
  const { accounts, settings } = services;
  const configFor = (context: Context) => config.all(askedUrl(context, settings.ports.console));
  /** Undefined for the built app, which lies here. */
  const appServer = (context: Context) => settings.appPort && askedUrl(context, settings.appPort);
  const app = new Hono();

  app.use(allowLocalOrigins);
  app.use(async (context, next) => {
    if (!isForPhones(context)) requireThisMachine(context, settings);
    await next();
    const local = `http://localhost:* http://127.0.0.1:* http://${new URL(context.req.url).hostname}:*`;
    context.header('Content-Security-Policy', `frame-ancestors 'self' ${local}`);
  });

  app.get('/mail', (context) => context.json(mail.list(context.req.query('to'))));

  app.get('/events', (context) => context.json(recorder.list(context.req.query())));
  app.post('/events', async (context) => {
    const events = [parseJson(await context.req.text())].flat();
    if (!events.every(record({}))) throw new ApiError(400, 'Each event must be a record.');
    for (const event of events) recorder.add(event as Record<string, unknown>);
    return context.json({});
  });

  app.get('/shares', (context) =>
    openStream(context, (send) =>
      shares.connect(context.req.queries('app') ?? [], (message) => send('message', message)),
    ),
  );
  app.post('/share', async (context) => {
    const { to, ...body } = await readRecord(context);
    const message = { type: 'share', share: readShare(body) } as const;
    return context.json({
      delivered: shares.send(message, typeof to === 'string' ? to : undefined),
    });
  });

  app.post('/open', async (context) => {
    const { to, url, campaign } = await readRecord(context);
    if (typeof url !== 'string' || !URL.canParse(url)) throw new ApiError(400, 'Open {"url"}.');
    const message = {
      type: 'open',
      url,
      ...(typeof campaign === 'string' && { campaign }),
    } as const;
    return context.json({
      delivered: shares.send(message, typeof to === 'string' ? to : undefined),
    });
  });

  app.get('/contacts', (context) => context.json(addressBook.list()));
  app.post('/contacts', async (context) => {
    const { name, email } = await readRecord(context);
    if (typeof email !== 'string' || !email.trim()) throw new ApiError(400, 'Add an {"email"}.');
    addressBook.add({ name: typeof name === 'string' ? name : '', emails: [email] });
    return context.json({});
  });

  app.get('/accounts', (context) => {
    const { store } = services;
    // A new person may give the code of a friend, which no screen shows.
    const codeOf = (uid: string) =>
      store.get(`users/${uid}/referrals/stats`)?.fields.referral_code as string | undefined;
    return context.json(
      accounts.list().map((account) => ({ ...account, referralCode: codeOf(account.uid) })),
    );
  });
  app.post('/accounts', async (context) => {
    const account = readNewAccount(await readRecord(context));
    return context.json({ uid: createAccount(services, account) });
  });
  app.patch('/accounts/:uid', async (context) => {
    const { disabled } = await readRecord(context);
    accounts.setDisabled(context.req.param('uid'), disabled === true);
    feed.publish('accounts', {});
    return context.json({});
  });
  app.post('/accounts/:uid/sign-in', async (context) => {
    const user = accounts.get(context.req.param('uid'));
    if (!user) throw new ApiError(404, 'There is no such account.');
    const { to } = await readRecord(context);
    const message = { type: 'sign-in', customToken: accounts.customToken(user.uid) } as const;
    return context.json({
      delivered: shares.send(message, typeof to === 'string' ? to : undefined),
    });
  });

  // What the hosted service does on a rights holder's notice.
  app.post('/recipes/:id/take-down', (context) => {
    const path = `recipes/${context.req.param('id')}`;
    if (!services.store.get(path)) throw new ApiError(404, 'There is no such recipe.');
    services.store.update(path, { dmca_taken_down: true });
    return context.json({});
  });

  app.get('/config', (context) => context.json(configFor(context)));
  app.put('/config/:name', async (context) => {
    config.set(context.req.param('name'), await context.req.text());
    feed.publish('config', {});
    return context.json(configFor(context));
  });
  app.delete('/config/:name', (context) => {
    config.unset(context.req.param('name'));
    feed.publish('config', {});
    return context.json(configFor(context));
  });

  app.post('/reset', async (context) => {
    await reset();
    feed.publish('reset', {});
    return context.json({});
  });

  app.get('/stream', (context) => openStream(context, (send) => feed.subscribe(send)));
  accounts.onCreate(() => feed.publish('accounts', {}));
  accounts.onDelete(() => feed.publish('accounts', {}));
  app.get('/settings', (context) =>
    context.json({ appUrl: appServer(context) ?? '/app/', configNames }),
  );

  app.route('/samples', createSamples());

  // No browser tells a page why another one stays grey inside it.
  app.get('/framing', async (context) => {
    const page = await fetchPublic(context.req.query('url') ?? '', { settings }).catch(() => null);
    return context.json({ mayBeFramed: !page || mayBeFramed(page.headers) });
  });

  // Beside the local back end, the links that the app shares begin with the console's address.
  app.on('GET', SHARED_LINKS, (context) => {
    const { pathname, search } = new URL(context.req.url);
    return context.redirect((appServer(context) ?? '/app') + pathname + search);
  });

  app.on(
    'GET',
    WEB_PAGES,
    (context) => sendFile(context, webPages, `${context.req.path}.html`) ?? context.notFound(),
  );
  app.get(
    '/pages.css',
    (context) => sendFile(context, webPages, 'pages.css') ?? context.notFound(),
  );

  app.get('/app', (context) => context.redirect('/app/'));
  app.get('/app/*', (context) => {
    const path = context.req.path.slice('/app/'.length);
    const file = path === 'index.html' ? undefined : sendFile(context, builtApp, path);
    return file ?? sendApp(context);
  });
  app.get('/*', (context) => {
    const path = context.req.path === '/' ? 'index.html' : context.req.path.slice(1);
    return sendFile(context, publicFolder, path) ?? context.notFound();
  });

  app.onError(answerError);
  return app;

  /** One build runs against any ports: the page tells it which. */
  function sendApp(context: Context) {
    const page = join(builtApp, 'index.html');
    if (!existsSync(page)) {
      return context.html(
        '<p style="font: 16px system-ui; margin: 80px 40px">The app has not been built for the browser yet.',
        404,
      );
    }
    const emulatorHost = new URL(context.req.url).hostname;
    const found = JSON.stringify({ emulatorHost, ports: settings.ports });
    const script = `<script>globalThis.__TAVO_SETTINGS__ = ${found}</script>`;
    context.header('Cache-Control', 'no-cache');
    return context.html(readFileSync(page, 'utf8').replace('<head>', `<head>${script}`));
  }
}

function readShare(body: Record<string, unknown>): Share {
  const { url, text, images } = body;
  if (typeof url === 'string' && URL.canParse(url)) return { url };
  if (typeof text === 'string' && text.trim()) return { text };
  if (Array.isArray(images) && images.length > 0 && images.every(isPicture)) return { images };
  throw new ApiError(400, 'Share {"url"}, {"text"} or {"images"}, a list of data: addresses.');
}

const isPicture = (value: unknown) => typeof value === 'string' && value.startsWith('data:image/');
