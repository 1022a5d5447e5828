import { createHmac, timingSafeEqual } from 'node:crypto';

/** What a token is for. One kind never passes for another. */
type Purpose = 'id' | 'refresh' | 'custom';
export type Payload = { iat: number; exp: number; [claim: string]: unknown };

export class InvalidToken extends Error {}
export class ExpiredToken extends Error {}

export type TokenSigner = ReturnType<typeof createTokenSigner>;

/** Signed JSON web tokens that only this installation can make. */
export function createTokenSigner(key: Buffer, now: () => Date) {
  const seconds = () => Math.floor(now().getTime() / 1000);
  const encode = (record: unknown) => Buffer.from(JSON.stringify(record)).toString('base64url');
  const signature = (text: string) => createHmac('sha256', key).update(text).digest();

  return {
    sign(purpose: Purpose, lifetime: number, claims: Record<string, unknown>): string {
      const iat = seconds();
      const header = encode({ alg: 'HS256', typ: 'JWT', use: purpose });
      const text = `${header}.${encode({ ...claims, iat, exp: iat + lifetime })}`;
      return `${text}.${signature(text).toString('base64url')}`;
    },

    read(purpose: Purpose, token: string): Payload {
      const [header = '', body = '', given = ''] = token.split('.');
      const expected = signature(`${header}.${body}`);
      const actual = Buffer.from(given, 'base64url');
      if (actual.length !== expected.length || !timingSafeEqual(actual, expected)) {
        throw new InvalidToken('The token was not made here.');
      }
      if (decodeRecord(header).use !== purpose)
        throw new InvalidToken('The token is of another kind.');
      const payload = decodeRecord(body) as Payload;
      if (payload.exp <= seconds()) throw new ExpiredToken('The token has expired.');
      return payload;
    },
  };
}

/** The record in one part of a web token; throws when there is none. */
export function decodeRecord(part: string): Record<string, unknown> {
  const record: unknown = JSON.parse(Buffer.from(part, 'base64url').toString());
  if (typeof record !== 'object' || record === null || Array.isArray(record)) {
    throw new InvalidToken('The token holds no record.');
  }
  return record as Record<string, unknown>;
}
