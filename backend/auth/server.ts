/*
 * Serves the HTTP side of authentication: account calls, token refresh and the two kinds of
 * browser page. Account calls are looked up by name in the map from `createCalls`, and errors
 * thrown in a handler end in `onError`, which gives them the JSON shape the SDK expects.
 */
import { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { KIB } from '../server/bodies';
import { allowLocalOrigins } from '../server/listen';
import { readRecord } from '../server/routes';
import { requireThisMachine } from '../server/thisMachine';
import { ApiError } from '../types';
import { AuthError } from './accounts';
import { actionPage } from './actionPage';
import { type AuthOptions, createCalls, textOf } from './calls';
import { chooserPage } from './chooserPage';

export const authBodyLimit = () => 64 * KIB;

/** Authentication as the Firebase SDK calls it when it is told to use an emulator. */
export function createAuthServer(options: AuthOptions): Hono {
  const { accounts, sessions, settings } = options;
  const calls = createCalls(options);
  const app = new Hono();
  app.use(allowLocalOrigins);

  app.post('/identitytoolkit.googleapis.com/v1/:call{accounts:[a-zA-Z]+}', async (context) => {
    // The route parameter includes the prefix: 'accounts:signUp' becomes 'signUp'.
    const name = context.req.param('call').slice('accounts:'.length);
    // Nobody checks a provider's token here, so whoever may bring one can be anybody.
    if (name === 'signInWithIdp') requireThisMachine(context, settings);
    const call = calls.get(name);
    if (!call) throw new AuthError('OPERATION_NOT_ALLOWED');
    return context.json(call(await readRecord(context)));
  });

  // This request is form-encoded, unlike the account calls. Turning it into a plain record lets
  // `textOf` check it as well.
  app.post('/securetoken.googleapis.com/v1/token', async (context) => {
    const form = Object.fromEntries(new URLSearchParams(await context.req.text()));
    const session = sessions.refresh(textOf(form, 'refresh_token', 'MISSING_REFRESH_TOKEN'));
    return context.json({
      access_token: session.idToken,
      id_token: session.idToken,
      refresh_token: session.refreshToken,
      expires_in: session.expiresIn,
      token_type: 'Bearer',
      user_id: session.uid,
      project_id: settings.projectId,
    });
  });

  app.get('/emulator/action', (context) => context.html(actionPage));
  for (const provider of ['Google', 'Apple'] as const) {
    app.get(`/emulator/${provider.toLowerCase()}`, (context) => {
      // The page lists addresses of existing accounts and lets its user become any of them, so it
      // is subject to the same check as `signInWithIdp`.
      requireThisMachine(context, settings);
      return context.html(chooserPage(provider, accounts.all()));
    });
  }

  // Only an `ApiError` tells the client its message and status. Anything else is logged here and
  // leaves as a bare `INTERNAL_ERROR` with status 500. The SDK and the action page both read
  // `error.message`.
  app.onError((error, context) => {
    if (!(error instanceof ApiError)) console.error(error);
    const message = error instanceof ApiError ? error.message : 'INTERNAL_ERROR';
    const code = (error instanceof ApiError ? error.status : 500) as ContentfulStatusCode;
    return context.json(
      { error: { code, message, errors: [{ message, reason: 'invalid' }] } },
      code,
    );
  });

  return app;
}
