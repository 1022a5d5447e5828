import type { MiddlewareHandler } from 'hono';

/** One line for each request: no query, header or body, since those hold tokens and addresses. */
export const requestLog: MiddlewareHandler = async (context, next) => {
  const start = Date.now();
  await next();
  const { req, res } = context;
  console.info(`${req.method} ${req.path} ${res.status} ${Date.now() - start} ms`);
};
