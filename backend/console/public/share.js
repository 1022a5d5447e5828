import { byId, send, work } from './elements.js';

const form = byId('share');
const state = byId('share-state');

form.pictures.addEventListener('change', () => {
  const { length } = form.pictures.files;
  state.textContent =
    length === 0 ? '' : `${length} ${length === 1 ? 'picture' : 'pictures'} chosen`;
});

form.addEventListener('submit', (event) => {
  event.preventDefault();
  void work(event.submitter, state, async () => {
    const isLink = event.submitter.name === 'open';
    const { delivered } = isLink
      ? await send('POST', '/open', { url: form.content.value.trim() })
      : await send('POST', '/share', await readForm());
    form.reset();
    return delivered ? 'Handed to the app.' : 'Waits until the app is open.';
  });
});

async function readForm() {
  const { files } = form.pictures;
  if (files.length > 0) return { images: await Promise.all([...files].map(readPicture)) };
  const content = form.content.value.trim();
  return /^https?:\/\/\S+$/.test(content) ? { url: content } : { text: content };
}

const readPicture = (file) =>
  new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
