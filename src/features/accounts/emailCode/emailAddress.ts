import { remoteConfigDefaults } from '#/core/remoteConfigDefaults';

const ADDRESS = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const MAX_LENGTH = 254;

const builtInList: { domains: string[]; prefixes: string[] } = JSON.parse(
  remoteConfigDefaults.email_whitelist,
);

export const normalizeEmail = (email: string): string => email.toLowerCase().trim();

export const isValidEmail = (email: string): boolean =>
  ADDRESS.test(email) && email.length <= MAX_LENGTH;

/** Addresses made for testing needn't have a domain that receives mail. */
export function isWhitelistedTestEmail(
  email: string,
  domains = builtInList.domains,
  prefixes = builtInList.prefixes,
): boolean {
  const address = normalizeEmail(email);
  const at = address.indexOf('@');
  if (at < 0) return false;
  return (
    domains.includes(address.slice(at + 1)) ||
    prefixes.some((prefix) => address.slice(0, at).startsWith(prefix))
  );
}

/** `jo••••@example.com`: enough to recognise, too little to read over a shoulder. */
export function maskEmail(email: string): string {
  const [local, domain] = email.split('@');
  return local && domain ? `${local.slice(0, 2)}••••@${domain}` : email;
}
