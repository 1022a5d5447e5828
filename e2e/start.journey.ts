import { MOST_SCRIPT, restart } from '../scripts/lib/restart';
import { expect, Person, test } from './person';

test('the app starts and greets a new person', async ({ person, page }) => {
  await person.open();
  await expect(page.getByRole('button').first()).toBeVisible();
});

test('the splash covers what the first screen needs, and no other screen is loaded', async ({
  person,
  page,
}) => {
  await person.arrive();
  await expect(page.getByRole('tab')).toHaveCount(4);
  // The kitchen's heading: what is below it waits for the back end, and the other screens come meanwhile.
  const { scripts, script } = await restart(page, 'Recipes');
  const screens = scripts.map((name) => /\/(home|later|firstVisit)-\w+\.js$/.exec(name)?.[1]);
  expect(screens.filter(Boolean)).toEqual(['home']);
  expect(script).toBeLessThan(MOST_SCRIPT);
});

test('a first visit is told to product analytics in the order in which it happened', async ({
  person,
  page,
}) => {
  type Call = { service: string; call: string; name?: string; properties?: object };
  // Journeys share the recorder; what this page sent tells its events from those of others.
  const sent: Call[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/events')) sent.push(...JSON.parse(request.postData() ?? '[]'));
  });
  const told = async () => {
    const own = new Set(sent.map(({ properties }) => JSON.stringify(properties)));
    const calls = (await person.reports({ service: 'productAnalytics' })) as Call[];
    return (
      calls
        .filter(({ call }) => call === 'capture' || call === 'identify')
        .filter(({ properties }) => own.has(JSON.stringify(properties)))
        .map(({ call, name }) => name ?? call)
        // Neither has a fixed place: a visit begins once it is known whose it is.
        .filter((name) => name !== 'screen_viewed' && name !== 'session_started')
    );
  };

  await person.open();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  await person.signIn();
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await person.tapLink('kirorecipeapp://settings');
  await expect
    .poll(told)
    .toEqual([
      'app_first_opened',
      'identify',
      'user_first_opened',
      'button_clicked',
      'feature_used',
      'deep_link_opened',
    ]);
});

test.describe('another page of the site sleeps in the middle of reading', () => {
  test.beforeEach(async ({ person, page, context }) => {
    await person.arrive();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    const sleeping = await context.newPage();
    await sleeping.goto(person.sample('none'));
    await sleeping.evaluate(() => {
      indexedDB.open('firebaseLocalStorageDb').onsuccess = ({ target }) => {
        const { result } = target as IDBOpenDBRequest;
        const sessions = result
          .transaction('firebaseLocalStorage')
          .objectStore('firebaseLocalStorage');
        const readOn = () => {
          sessions.get('any').onsuccess = readOn;
        };
        readOn();
      };
    });
  });

  test('it holds up no start', async ({ page }) => {
    await page.reload();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  });

  test('whoever logs out has left, also after a restart', async ({ page }) => {
    await page.getByRole('tab').last().click();
    await page.getByRole('button', { name: 'Settings' }).click();
    await page.getByRole('button', { name: 'Log out' }).click();
    await page.getByRole('button', { name: 'Yes, I want to log out' }).click();
    await page.getByText('Welcome back!').waitFor();
    await page.reload();
    await page.getByText('Welcome back!').waitFor();
  });
});

test('a session that a browser without a database has kept elsewhere outlives one that is full', async ({
  person,
  page,
}) => {
  await page.addInitScript(() => {
    if (Object.keys(localStorage).some((key) => key.startsWith('firebase:authUser'))) {
      IDBObjectStore.prototype.put = () => {
        throw new DOMException('The disk is full', 'QuotaExceededError');
      };
    } else Object.defineProperty(window, 'indexedDB', { value: undefined });
  });
  await person.arrive();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  for (let starts = 0; starts < 2; starts++) {
    await page.reload();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  }
});

test('a database that takes a while to say that it is damaged loses nobody, nor keeps who was there before', async ({
  person,
  page,
  context,
}) => {
  await person.arrive();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.goto('about:blank');
  const damaged = await context.newPage();
  await damaged.addInitScript(() => {
    IDBFactory.prototype.open = () => {
      const request = new EventTarget() as IDBOpenDBRequest;
      request.addEventListener('error', (error) => request.onerror?.(error));
      setTimeout(() => request.dispatchEvent(new Event('error')), 300);
      return request;
    };
  });
  const next = new Person(damaged);
  await next.open();
  await damaged.getByText('Welcome back!').waitFor();
  await next.signIn({ recipes: 1 });
  await damaged.getByRole('tab', { name: 'Home' }).waitFor();
  await damaged.reload();
  await damaged.getByRole('tab', { name: 'Home' }).waitFor();
  await damaged.close();
  await person.open();
  await page.getByText('Deep-dish apple pie').first().waitFor();
});
