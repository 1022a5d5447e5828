import type { Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { isImpersonated } from '../auth/sessions';
import { failures, StoreError } from '../firestore/errors';
import { DEEPEST } from '../firestore/limits';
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

export const readRecord = async (context: Context) => parseRecord(await context.req.text());

export function parseRecord(text: string): Record<string, unknown> {
  const record = text.trim() ? parseJson(text) : {};
  if (typeof record === 'object' && record !== null && !Array.isArray(record)) {
    return record as Record<string, unknown>;
  }
  throw new ApiError(400, 'The request must be a JSON record.');
}

export function parseJson(text: string): unknown {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new ApiError(400, 'The request is not valid JSON.');
  }
  checkNesting(value, 0);
  return value;
}

/** A field named like one of these would break every conversion of its record to a text or number. */
const RESERVED = ['toString', 'valueOf', '__proto__'];

function checkNesting(value: unknown, depth: number): void {
  if (typeof value !== 'object' || value === null) return;
  if (depth > DEEPEST) throw new ApiError(400, 'The request is nested too deeply.');
  const reserved = RESERVED.find((name) => Object.hasOwn(value, name));
  if (reserved) throw new ApiError(400, `No field may be named "${reserved}".`);
  for (const item of Object.values(value)) checkNesting(item, depth + 1);
}

/** What the caller is told. The document store's refusals are the caller's doing too. */
export function asApiError(error: unknown): ApiError {
  if (error instanceof ApiError) return error;
  if (error instanceof StoreError) return new ApiError(failures[error.status][1], error.message);
  console.error(error);
  return new ApiError(500, 'The back end could not do this.');
}

export function answerError(error: Error, context: Context): Response {
  const { status, message, fields } = asApiError(error);
  return context.json({ ...fields, message }, status as ContentfulStatusCode);
}
