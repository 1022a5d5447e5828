import { send, work } from '/elements.js';

const state = document.getElementById('state');

for (const button of document.querySelectorAll('button[data-kind]')) {
  button.addEventListener('click', () =>
    work(button, state, async () => {
      const { delivered } = await send('POST', '/share', await readShare(button.dataset));
      return delivered ? 'Handed to the app.' : 'Waits until the app is open.';
    }),
  );
}

async function readShare({ kind, content }) {
  if (kind === 'text') return { text: content };
  if (kind === 'link') return { url: new URL(content, location.href).href };
  const photo = await (await fetch(content)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve({ images: [reader.result] });
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(photo);
  });
}

// In the app's own browser the app opens the links: it can't see where this page would go.
if (parent !== window) {
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a');
    if (!link) return;
    event.preventDefault();
    parent.postMessage({ open: link.href }, '*');
  });
}
