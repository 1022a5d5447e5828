/** Builds an element; texts among the children stay texts, whatever they hold. */
export function element(tag, properties = {}, ...children) {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children.filter((child) => child !== undefined && child !== ''));
  return made;
}

export const byId = (id) => document.getElementById(id);

export const timeOf = (text) => new Date(text).toLocaleTimeString('en-GB');

/** Sends to the back end and gives its answer; a refusal throws with the reason. */
export async function send(method, path, body) {
  const answer = await fetch(path, {
    method,
    body: typeof body === 'string' ? body : JSON.stringify(body),
  });
  const record = await answer.json();
  if (!answer.ok) throw new Error(record.message);
  return record;
}

export const read = (path) => send('GET', path);

/** Runs the work of a button, which cannot be pressed again meanwhile, and says how it went. */
export async function work(button, output, task) {
  button.disabled = true;
  output.classList.remove('problem');
  try {
    output.textContent = await task();
  } catch (error) {
    output.classList.add('problem');
    output.textContent = error.message;
  } finally {
    button.disabled = false;
  }
}
