/*
 * Renders a page offering the accounts already linked to the provider, plus a field for any other
 * address. Both choices end in the page's `choose`, which packs them as the plain JSON that
 * `identityOf` reads, posts it to the opener and closes the window.
 */
import { html, raw } from 'hono/html';
import type { Account } from './accounts';
import { pageStyle } from './pageStyle';

/**
 * Stands in for the account chooser of Google or Apple in a browser. The page that opened the window
 * gets `{ idToken }` as a message, from which it makes the provider's credential.
 */
export const chooserPage = (provider: 'Google' | 'Apple', accounts: Account[]) => {
  const id = provider.toLowerCase();
  // An account linked to both providers appears here only with the identity of this one. Its
  // button sends the stored `rawId`, so `findByIdentity` leads back to the same account.
  const known = accounts.flatMap(({ identities }) =>
    identities.filter(({ providerId, email }) => providerId === `${id}.com` && email),
  );
  // `html` escapes the values put into it, while `raw` inserts the style sheet unchanged. A typed
  // address is trimmed and lower-cased before it becomes part of `sub`, so typing it again gives
  // the same identity.
  return html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>Sign in with ${provider}</title>
      <style>
        ${raw(pageStyle)}
      </style>
      <main>
        <h1>Choose an account</h1>
        <p>This local stand-in for ${provider} takes any address.</p>
        ${known.map(
          ({ rawId, email }) =>
            html`<button type="button" class="plain" data-id="${rawId}" data-email="${email}">${email}</button>`,
        )}
        <form id="other">
          <label>${known.length ? 'Another account' : 'E-mail address'} <input name="email" type="email" required placeholder="name@example.com" /></label>
          <button type="submit">Continue</button>
        </form>
      </main>
      <script>
        function choose(sub, email) {
          const idToken = JSON.stringify({ sub, email, email_verified: true });
          window.opener?.postMessage({ idToken }, '*');
          window.close();
        }
        document.addEventListener('click', ({ target }) => {
          if (target.dataset.id) choose(target.dataset.id, target.dataset.email);
        });
        document.getElementById('other').addEventListener('submit', (event) => {
          event.preventDefault();
          const email = event.target.email.value.trim().toLowerCase();
          choose('${id}-' + email, email);
        });
      </script>
    </html>`;
};
