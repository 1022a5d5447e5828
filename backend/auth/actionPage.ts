import { pageStyle } from './pageStyle';

/** Where the link of a password mail leads. */
export const actionPage = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Choose a new password</title>
<style>${pageStyle}</style>
<main>
  <h1>Choose a new password</h1>
  <p id="state" role="status">One moment …</p>
  <form id="form" hidden>
    <label>New password <input id="password" type="password" autocomplete="new-password" minlength="6" required></label>
    <button>Save</button>
  </form>
</main>
<script>
  const oobCode = new URLSearchParams(location.search).get('oobCode');
  const state = document.getElementById('state');
  const form = document.getElementById('form');
  const problems = {
    INVALID_OOB_CODE: 'This link has been used or replaced by a newer one.',
    EXPIRED_OOB_CODE: 'This link has expired. Ask for a new one in the app.',
  };
  async function reset(fields) {
    const answer = await fetch('/identitytoolkit.googleapis.com/v1/accounts:resetPassword', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ oobCode, ...fields }),
    });
    const body = await answer.json();
    if (!answer.ok) throw new Error(problems[body.error.message] ?? body.error.message);
    return body;
  }
  const fail = (error) => { state.textContent = error.message; };
  reset({}).then(({ email }) => { state.textContent = 'for ' + email; form.hidden = false; }, fail);
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    reset({ newPassword: document.getElementById('password').value }).then(() => {
      form.hidden = true;
      state.textContent = 'Saved. You can now sign in with it in the app.';
    }, fail);
  });
</script>
</html>
`;
