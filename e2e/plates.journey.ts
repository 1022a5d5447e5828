import { POINTERS, swipe } from './dragging';
import { expect, type Person, test } from './person';

const openProfile = ({ page }: Person) => page.getByRole('tab', { name: 'Profile' }).click();

const named = (number: number) => ({ name: new RegExp(`^Photo ${number}\\b`) });

const viewer = ({ page }: Person) => ({
  open: (number: number) => page.getByRole('button', named(number)).click(),
  photo: (number: number) => page.getByRole('img', named(number)),
  like: page.getByRole('switch', { name: 'Like' }),
});

for (const pointer of POINTERS) {
  test(`plates turn and close with a ${pointer}, and with keys`, async ({ person, page }) => {
    await person.arrive({ plates: 3 });
    await openProfile(person);
    const { open, photo, like } = viewer(person);
    const pull = (number: number, distance: number) => swipe(photo(number), distance, pointer);

    await open(2);
    await pull(2, -120);
    await pull(3, 120);
    await pull(2, 120);
    await page.keyboard.press('ArrowLeft');
    await page.keyboard.press('ArrowRight');
    await expect(photo(2)).toBeVisible();
    await page.keyboard.press('ArrowRight');
    await pull(3, -120);
    await expect(like).toBeHidden();

    await open(1);
    await page.getByRole('dialog').waitFor();
    await page.keyboard.press('Escape');
    await expect(like).toBeHidden();
    const viewed = async () =>
      (await person.reports({ call: 'capture', name: 'plate_viewed' }))
        .map(({ properties }) => properties as Record<string, unknown>)
        .filter(({ plate_owner_id }) => plate_owner_id === person.uid)
        .map(({ plate_id }) => plate_id)
        .sort();
    // Once in each opening.
    await expect.poll(viewed).toEqual(['plate_1', 'plate_1', 'plate_2', 'plate_3']);
  });
}

test.describe('a like over a slow connection', () => {
  test.use({ expectedErrors: /503/ });

  test('ends as it was tapped last, also on another phone', async ({ person, page, meet }) => {
    await person.arrive({ plates: 1 });
    await openProfile(person);
    const other = await meet();
    await other.open();
    await other.signInAs(person.uid);
    await other.page.getByRole('tab', { name: 'Profile' }).click();
    const { open, like } = viewer(person);
    await open(1);
    await person.checkAccess();
    await viewer(other).open(1);

    let answers = 0;
    await page.route('**/like', async (route) => {
      await new Promise((resolve) => setTimeout(resolve, 200));
      await route.continue();
    });
    page.on('response', (response) => {
      if (response.url().endsWith('/like')) answers++;
    });
    for (let tap = 0; tap < 10; tap++) await like.click();
    await expect(like).not.toBeChecked();
    await like.click();
    await expect(like).toBeChecked();
    // The plate is left and opened again while taps are still on their way.
    await page.keyboard.press('Escape');
    await open(1);
    await expect(like).toBeChecked();
    await expect.poll(() => answers).toBe(11);
    await expect(like).toHaveText('1');
    await expect(viewer(other).like).toHaveText('1');

    await page.unroute('**/like');
    await page.route('**/like', (route) => route.fulfill({ status: 503 }));
    await like.click();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(like).toHaveText('1');
    await expect(like).toBeChecked();
  });
});
