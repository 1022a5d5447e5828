import { join } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { sendFile } from '../console/staticFiles';
import { type Sample, samples } from './list';

const SLOW_MS = 10_000;
const folder = (name: string) => join(__dirname, name);

/** Pages, posts and photos to try imports with, also without a connection. */
export function createSamples(): Hono {
  const app = new Hono();

  app.get('/share.js', (context) => sendFile(context, __dirname, 'share.js') ?? context.notFound());
  app.get(
    '/photos/:name',
    (context) =>
      sendFile(context, folder('photos'), context.req.param('name')) ?? context.notFound(),
  );
  app.get(
    '/pictures/:name',
    (context) =>
      sendFile(context, folder('../seed/pictures'), context.req.param('name')) ??
      context.notFound(),
  );

  app.get('/slow', async (context) => {
    await delay(SLOW_MS);
    return sendFile(context, folder('pages'), 'lemon-orzo.html') ?? context.notFound();
  });
  app.get('/members-only', (context) => context.html('<h1>For members only</h1>', 403));
  app.get('/instagram/log-in-first', (context) => context.redirect('/samples/instagram/login'));
  app.get('/instagram/login', (context) => context.html('<h1>Log in</h1>'));
  app.get('/gone', (context) => context.html('<h1>This page is gone</h1>', 410));
  app.get('/overloaded', (context) => context.html('<h1>Too many visitors</h1>', 503));
  app.get('/leaflet.pdf', (context) =>
    context.body('%PDF-1.4', 200, { 'Content-Type': 'application/pdf' }),
  );
  app.get('/breaks-off', ({ env }) => {
    const { outgoing } = env as HttpBindings;
    outgoing.writeHead(200, { 'content-type': 'text/html', 'content-length': 5000 });
    outgoing.write('<h1>The best', () => outgoing.destroy());
    return RESPONSE_ALREADY_SENT;
  });
  app.get('/stays-in-processing', () => new Promise<Response>(() => undefined));
  // The back end itself rehearses what is special about these.
  for (const page of ['/slow-answer', '/broken-back-end']) {
    app.get(
      page,
      (context) => sendFile(context, folder('pages'), 'bean-soup.html') ?? context.notFound(),
    );
  }

  app.get('/*', (context) => {
    const path = context.req.path.replace(/^\/samples\/?/, '');
    if (!path) return context.html(indexPage());
    return sendFile(context, folder('pages'), `${path}.html`) ?? context.notFound();
  });
  return app;
}

function indexPage() {
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>Things to import</title>
        <link rel="icon" href="/icon.svg" />
        <link rel="stylesheet" href="/console.css" />
        <script type="module" src="/samples/share.js"></script>
      </head>
      <body>
        <main>
          <header>
            <h1>Things to import</h1>
            <p id="state" role="status">Share one into the app and watch it arrive.</p>
            <a href="/">Console</a>
          </header>
          <div class="columns">
            ${Object.entries(samples).map(
              ([title, group]) => html`<section>
                <h2>${title}</h2>
                <ul>
                  ${group.map(item)}
                </ul>
              </section>`,
            )}
          </div>
        </main>
      </body>
    </html>`;
}

function item({ title, result, page, url, text, photo }: Sample) {
  const address = url ?? (page && `/samples/${page}`) ?? (photo && `/samples/photos/${photo}`);
  return html`<li class="row">
    <span class="grow">
      ${address ? html`<a href="${address}" target="_blank" rel="noopener">${title}</a>` : title}
      <small>${result}</small>
    </span>
    <button
      type="button"
      class="small"
      data-kind="${photo ? 'photo' : text ? 'text' : 'link'}"
      data-content="${text ?? address ?? ''}"
      aria-label="Share into the app: ${title}"
    >
      Share
    </button>
  </li>`;
}
