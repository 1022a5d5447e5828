import { AuthError, type Identity } from './accounts';
import { decodeRecord } from './tokens';

type ProviderIdentity = Identity & { emailVerified: boolean; rawUserInfo: string };

/**
 * Who the provider says it is. As in the official emulator the provider's signature is not
 * checked, and plain JSON in place of a token does too.
 */
export function identityOf(postBody: string): ProviderIdentity {
  const form = new URLSearchParams(postBody);
  const providerId = form.get('providerId');
  if (providerId !== 'google.com' && providerId !== 'apple.com') {
    throw new AuthError('OPERATION_NOT_ALLOWED');
  }
  const info = readToken(form.get('id_token') ?? '');
  const text = (name: string) => {
    const value = info[name];
    return typeof value === 'string' && value ? value : undefined;
  };
  const rawId = text('sub');
  if (!rawId) throw new AuthError('INVALID_IDP_RESPONSE');
  return {
    providerId,
    rawId,
    email: text('email')?.toLowerCase(),
    displayName: text('name'),
    photoUrl: text('picture'),
    emailVerified: String(info.email_verified) === 'true',
    rawUserInfo: JSON.stringify(info),
  };
}

function readToken(token: string): Record<string, unknown> {
  try {
    const record = token.startsWith('{')
      ? Buffer.from(token).toString('base64url')
      : token.split('.')[1];
    return decodeRecord(record ?? '');
  } catch {
    throw new AuthError('INVALID_IDP_RESPONSE');
  }
}
