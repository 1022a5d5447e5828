import { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { record } from '#/core/backend/shapes';
import { apiRoutes, openToImpersonated } from '../api';
import { isImpersonated } from '../auth/sessions';
import type { RemoteConfig } from '../config/remoteConfig';
import { searchRoutes } from '../search';
import { MIB } from '../server/bodies';
import { allowLocalOrigins } from '../server/listen';
import { requestLog } from '../server/requestLog';
import { answerError, asApiError, callerOf, mountRoutes, readRecord } from '../server/routes';
import { askedUrl } from '../server/thisMachine';
import { ApiError, type Services } from '../types';
import { callableFunctions } from '.';
import { basketPage } from './shopping';
import { LARGEST_VIDEO, receiveVideo } from './videoStreams';

/** The names that the SDK knows for what went wrong, by HTTP status. */
const STATUS_NAMES: Record<number, string> = {
  400: 'INVALID_ARGUMENT',
  401: 'UNAUTHENTICATED',
  403: 'PERMISSION_DENIED',
  404: 'NOT_FOUND',
  409: 'ALREADY_EXISTS',
  429: 'RESOURCE_EXHAUSTED',
};

export function functionsBodyLimit(path: string): number {
  if (path.startsWith('/streams/')) return LARGEST_VIDEO;
  // Photos come as text inside the request.
  return path === '/api/process_recipe_image_async' ? 64 * MIB : 2 * MIB;
}

/** The app's HTTP back end, its callable functions, the search service and remote configuration. */
export function createFunctionsServer(services: Services, config: RemoteConfig): Hono {
  const app = new Hono();
  if (services.settings.logRequests) app.use(requestLog);
  app.use(allowLocalOrigins);

  app.get('/health', (context) => context.json({ status: 'ok' }));
  app.get('/config', (context) =>
    context.json(config.all(askedUrl(context, services.settings.ports.console))),
  );
  mountRoutes(app, apiRoutes, services, { prefix: '/api', openToImpersonated });
  mountRoutes(app, searchRoutes, services, { prefix: '', openToImpersonated: () => true });

  app.get('/baskets/:id', (context) => context.html(basketPage(services, context.req.param('id'))));

  app.post('/streams/:uid', async (context) => {
    await receiveVideo(services, context.req.param('uid'), () => context.req.arrayBuffer());
    return context.json({ success: true });
  });

  app.post('/:project/:region/:name', async (context) => {
    try {
      const name = context.req.param('name');
      const call = Object.hasOwn(callableFunctions, name) ? callableFunctions[name] : undefined;
      if (!call) throw new ApiError(404, `There is no function "${name}".`);
      const caller = callerOf(context, services);
      if (isImpersonated(caller)) throw new ApiError(403, 'An impersonated session is read-only.');
      const { data } = await readRecord(context);
      if (data != null && !record({})(data)) throw new ApiError(400, '"data" must be a record.');
      const { origin } = new URL(context.req.url);
      const result = await call((data ?? {}) as Record<string, unknown>, {
        caller,
        origin,
        services,
      });
      return context.json({ result: result ?? null });
    } catch (error) {
      const { status, message, fields } = asApiError(error);
      const details = Object.keys(fields).length > 0 ? fields : undefined;
      const answer = { error: { status: STATUS_NAMES[status] ?? 'INTERNAL', message, details } };
      return context.json(answer, status as ContentfulStatusCode);
    }
  });

  app.notFound((context) => context.json({ message: `There is no ${context.req.path}.` }, 404));
  app.onError(answerError);
  return app;
}
