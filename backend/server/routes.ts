import type { Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { isImpersonated } from '../auth/sessions';
import { ApiError, type ApiRoutes, type Caller, type Services } from '../types';

type Options = {
  prefix: string;
  /** Whether somebody who acts as another user may use the route. By default they may only read. */
  openToImpersonated?: (route: string) => boolean;
};

/** Answers the paths of a table: JSON in and out, and only for people who are signed in. */
export function mountRoutes(app: Hono, routes: ApiRoutes, services: Services, options: Options) {
  const { prefix, openToImpersonated = (route) => route.startsWith('GET ') } = options;
  for (const [route, answer] of Object.entries(routes)) {
    const [method = '', path = ''] = route.split(' ');
    app.on(method, prefix + path, async (context) => {
      const caller = callerOf(context, services);
      if (!caller) throw new ApiError(401, 'Unauthorized');
      if (isImpersonated(caller) && !openToImpersonated(route)) {
        throw new ApiError(403, 'An impersonated session is read-only.');
      }
      const { req } = context;
      const body = await readRecord(context);
      const result = await answer({
        caller,
        body,
        query: req.query(),
        params: req.param(),
        services,
      });
      return context.json(result);
    });
  }
}

/** Undefined without a token; a token that is no longer good is refused. */
export function callerOf(context: Context, { accounts }: Services): Caller | undefined {
  const token = /^Bearer (.+)$/i.exec(context.req.header('authorization') ?? '')?.[1];
  if (!token) return undefined;
  try {
    return accounts.verify(token);
  } catch {
    throw new ApiError(401, 'Unauthorized');
  }
}

export async function readRecord(context: Context): Promise<Record<string, unknown>> {
  const text = await context.req.text();
  const record = text.trim() ? parseJson(text) : {};
  if (typeof record === 'object' && record !== null && !Array.isArray(record)) {
    return record as Record<string, unknown>;
  }
  throw new ApiError(400, 'The request must be a JSON record.');
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new ApiError(400, 'The request is not valid JSON.');
  }
}

export function answerError(error: Error, context: Context): Response {
  if (error instanceof ApiError) {
    const status = error.status as ContentfulStatusCode;
    return context.json({ ...error.fields, message: error.message }, status);
  }
  console.error(error);
  return context.json({ message: 'The back end could not do this.' }, 500);
}
