import { Hono } from 'hono';
import { allowLocalOrigins } from '../server/listen';
import { ApiError } from '../types';
import { AuthError } from './accounts';
import { actionPage } from './actionPage';
import { type AuthOptions, type Body, createCalls, textOf } from './calls';
import { chooserPage } from './chooserPage';

/** Authentication as the Firebase SDK calls it when it is told to use an emulator. */
export function createAuthServer(options: AuthOptions & { projectId: string }): Hono {
  const { accounts, sessions, projectId } = options;
  const calls = createCalls(options);
  const app = new Hono();
  app.use(allowLocalOrigins);

  app.post('/identitytoolkit.googleapis.com/v1/:call{accounts:[a-zA-Z]+}', async (context) => {
    const call = calls.get(context.req.param('call').slice('accounts:'.length));
    if (!call) throw new AuthError('OPERATION_NOT_ALLOWED');
    return context.json(call(await context.req.json<Body>(), context.req.url));
  });

  app.post('/securetoken.googleapis.com/v1/token', async (context) => {
    const form = await context.req.parseBody();
    const session = sessions.refresh(textOf(form, 'refresh_token', 'MISSING_REFRESH_TOKEN'));
    return context.json({
      access_token: session.idToken,
      id_token: session.idToken,
      refresh_token: session.refreshToken,
      expires_in: session.expiresIn,
      token_type: 'Bearer',
      user_id: session.uid,
      project_id: projectId,
    });
  });

  app.get('/emulator/action', (context) => context.html(actionPage));
  app.get('/emulator/google', (context) => context.html(chooserPage('Google', accounts.all())));
  app.get('/emulator/apple', (context) => context.html(chooserPage('Apple', accounts.all())));

  app.onError((error, context) => {
    if (!(error instanceof ApiError)) console.error(error);
    const message = error instanceof ApiError ? error.message : 'INTERNAL_ERROR';
    const code = error instanceof ApiError ? 400 : 500;
    return context.json(
      { error: { code, message, errors: [{ message, reason: 'invalid' }] } },
      code,
    );
  });

  return app;
}
