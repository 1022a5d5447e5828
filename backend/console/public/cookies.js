// A cookie reaches the app on whichever port of this machine it runs.
export const readCookie = (name) =>
  document.cookie
    .split('; ')
    .find((cookie) => cookie.startsWith(`${name}=`))
    ?.slice(name.length + 1);

export function writeCookie(name, value) {
  const age = value ? 31_536_000 : 0;
  // biome-ignore lint/suspicious/noDocumentCookie: not every browser has the newer cookie store
  document.cookie = `${name}=${value}; path=/; max-age=${age}`;
}
