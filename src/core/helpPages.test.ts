import { startTestBackend, type TestBackend } from '../../backend/testing';
import { helpPages } from './helpPages';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());

test('the local back end has every page, with the section that the address names', async () => {
  for (const address of Object.values(helpPages)) {
    const { origin, hash } = new URL(address);
    expect(origin).toBe(backend.urls.console);
    const answer = await fetch(address);
    const page = await answer.text();
    expect({ address, status: answer.status }).toEqual({ address, status: 200 });
    if (hash) expect(page).toContain(`id="${hash.slice(1)}"`);
    for (const [, link = ''] of page.matchAll(/href="(\/[^"]+)"/g)) {
      expect({ link, status: (await fetch(origin + link)).status }).toEqual({ link, status: 200 });
    }
  }
});
