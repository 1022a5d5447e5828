import type { Page } from '@playwright/test';

import { POINTERS, swipe } from './dragging';
import { expect, test } from './person';

const IMAGE_TAG = 'ffe1002245786966 00004d4d002a00000008 0001 011200030000000100060000 00000000';

/** A camera held upright: the picture lies on its side, and a tag says to turn it. */
async function uprightPhoto(page: Page) {
  const jpeg = await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [1200, 800];
    const context = canvas.getContext('2d');
    for (const [third, colour] of ['red', 'lime', 'blue'].entries()) {
      if (context) context.fillStyle = colour;
      context?.fillRect(third * 400, 0, 400, 800);
    }
    return canvas.toDataURL('image/jpeg').split(',')[1] ?? '';
  });
  const bytes = Buffer.from(jpeg, 'base64');
  const tag = Buffer.from(IMAGE_TAG.replaceAll(' ', ''), 'hex');
  const buffer = Buffer.concat([bytes.subarray(0, 2), tag, bytes.subarray(2)]);
  return { name: 'upright.jpg', mimeType: 'image/jpeg', buffer };
}

/** The size of the banner as it is stored, and its colours from top to bottom. */
const storedBanner = (page: Page) =>
  page
    .getByRole('button', { name: 'Edit banner photo' })
    .locator('img')
    .evaluate(async (shown: HTMLImageElement) => {
      const image = await createImageBitmap(await (await fetch(shown.src)).blob());
      const canvas = new OffscreenCanvas(image.width, image.height);
      const context = canvas.getContext('2d');
      context?.drawImage(image, 0, 0);
      const colourAt = (y: number) => {
        const [red = 0, green = 0, blue = 0] = context?.getImageData(400, y, 1, 1).data ?? [];
        return Object.entries({ red, green, blue }).sort((a, b) => b[1] - a[1])[0]?.[0];
      };
      return [image.width, image.height, colourAt(20), colourAt(image.height - 20)];
    });

const openProfile = (page: Page) => page.getByRole('tab', { name: 'Profile' }).click();

test.describe('the banner', () => {
  test.use({ expectedErrors: /503|ERR_INTERNET_DISCONNECTED/ });

  test('is cut from an upright photo as it is shown, and survives what fails', async ({
    person,
    page,
    context,
  }) => {
    await person.arrive();
    await openProfile(page);
    const photo = await uprightPhoto(page);
    const pick = async (button: string) => {
      const chooser = page.waitForEvent('filechooser');
      await page.getByRole('button', { name: button }).click();
      await (await chooser).setFiles(photo);
    };
    const save = () => page.getByRole('button', { name: 'Save banner' }).click();
    const openBanner = () => page.getByRole('button', { name: 'Edit banner photo' }).click();
    const viewer = page.getByRole('dialog', { name: 'Edit banner photo' });
    const stage = page.getByRole('slider', { name: 'Edit banner photo' });

    await pick('Add a banner photo');
    // To the top of the photo, with the keys of a keyboard.
    for (let press = 0; press < 20; press++) await stage.press('ArrowUp');
    await save();
    await expect.poll(() => storedBanner(page)).toEqual([800, 623, 'red', 'green']);

    await page.reload();
    await page.getByRole('tab', { name: 'Profile' }).click();
    await openBanner();
    await page.goBack();
    await expect(viewer).toBeHidden();
    await openBanner();
    await viewer.getByRole('button', { name: 'Edit' }).click();
    const slowly = await page.addStyleTag({ content: '* { animation-duration: 2s !important }' });
    await page.getByRole('button', { name: 'Edit', exact: true }).last().click();
    await expect(stage).toHaveAttribute('aria-valuenow', '50');
    const { x, y } = (await stage.boundingBox()) ?? { x: 0, y: 0 };
    await page.mouse.move(x + 200, y + 300);
    await page.mouse.down();
    // The menu still fades away, and mustn't take the focus with it.
    await expect(page.getByText('Delete banner')).toHaveCount(0);
    await slowly.evaluate((style: Element) => style.remove());
    await page.mouse.move(x + 200, y + 700, { steps: 5 });
    await page.mouse.up();

    const uploads = /\/o\?name=.*profile_banner/;
    await page.route(uploads, (route) => route.fulfill({ status: 503 }));
    await save();
    await page.getByText('Could not save your banner. Please try again.').waitFor();
    await page.unroute(uploads);
    await save();
    await expect(viewer).toBeHidden();
    await expect.poll(() => storedBanner(page)).toEqual([800, 623, 'green', 'blue']);

    await openBanner();
    await context.setOffline(true);
    await viewer.getByRole('button', { name: 'Edit' }).click();
    await page.getByRole('button', { name: 'Delete banner' }).click();
    await page.getByText('Could not remove your banner. Please try again.').waitFor();
    await page.getByRole('button', { name: 'OK' }).click();
    await context.setOffline(false);
    await viewer.getByRole('button', { name: 'Edit' }).click();
    await page.getByRole('button', { name: 'Delete banner' }).click();
    await page.getByRole('button', { name: 'Add a banner photo' }).waitFor();
  });
});

test('an empty kitchen leads from a new plate to the first recipe', async ({ person, page }) => {
  await person.arrive();
  await openProfile(page);
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Add your first plate' }).click();
  await (await chooser).setFiles('backend/seed/pictures/banana-bread.webp');
  await page.getByRole('button', { name: 'Link a recipe' }).click();
  await page.getByRole('button', { name: 'Save your first recipe!' }).click();
  await page.getByRole('button', { name: 'Links (URL)' }).click();
  await expect(page.getByRole('textbox')).toBeVisible();
});

test.describe('without a connection', () => {
  test.use({ expectedErrors: /ERR_INTERNET_DISCONNECTED|Could not reach Cloud Firestore/ });

  test('the profile opens, claims nothing, and catches up', async ({ person, page, context }) => {
    await person.arrive({ recipes: 3, plates: 2 });
    // The other tabs are fetched once Home has come to rest.
    await page.waitForFunction(() =>
      performance.getEntriesByType('resource').some(({ name }) => name.includes('/later-')),
    );
    await expect(page.getByRole('button', { name: /apple pie/ })).toBeVisible();
    await context.setOffline(true);
    await openProfile(page);
    await expect(page.getByLabel('Plates: –')).toBeVisible();
    const plate = page.getByRole('button', { name: /^Photo 1\b/ }).locator('img');
    await expect(plate).toHaveCount(0);
    await context.setOffline(false);
    await expect(page.getByLabel('Plates: 2')).toBeVisible();
    await expect
      .poll(() => plate.evaluate((image: HTMLImageElement) => image.naturalWidth))
      .toBeGreaterThan(0);
  });
});

for (const pointer of POINTERS) {
  test(`the tabs of a profile turn with a ${pointer}, and with keys`, async ({ person, page }) => {
    await person.arrive();
    await openProfile(page);
    const [plates, reviews] = ['Your Plates', 'Reviews'].map((name) =>
      page.getByRole('tab', { name }),
    );
    if (!plates || !reviews) throw new Error('There are two tabs.');
    await swipe(page.getByText('Meals worth remembering'), -150, pointer);
    await expect(reviews).toHaveAttribute('aria-selected', 'true');
    await plates.press('Space');
    await expect(plates).toHaveAttribute('aria-selected', 'true');
    await page.getByText('Meals worth remembering').waitFor();
  });
}
