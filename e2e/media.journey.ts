import { readFileSync } from 'node:fs';

import { expect, test } from './person';

/** 900 × 1200 pixels. */
const photo = readFileSync('backend/samples/photos/printed-recipe.jpg');

/** The same photo with the tag that a phone writes when it is held upright. */
const TURNED = 'ffe1002245786966 00004d4d002a00000008 0001 011200030000000100060000 00000000';
const turned = Buffer.concat([
  photo.subarray(0, 2),
  Buffer.from(TURNED.replaceAll(' ', ''), 'hex'),
  photo.subarray(2),
]);

test('a photo is cut to its shape as it is shown', async ({ person, page }) => {
  await person.open('gallery');
  for (const [buffer, size] of [
    [photo, '900 × 675'],
    [turned, '1200 × 900'],
  ] as const) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Pick a photo' }).click();
    await (await chooser).setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer });
    await expect(page.getByText(size, { exact: true })).toBeVisible();
  }
});

test('a profile photo is stored upright, in a sensible size and without its place', async ({
  person,
  page,
}) => {
  await person.arrive({}, 'settings');
  await page.getByRole('button', { name: 'Personal Info' }).click();
  const soup = readFileSync('src/testing/photos/soup.jpg');
  // Behind it a phone may put a short film.
  const large = Buffer.concat([turned, soup, Buffer.alloc(300_000)]);
  for (const [buffer, size] of [
    [soup, '32 × 48'],
    [large, '960 × 720'],
  ] as const) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: /(Add|Change) Photo/ }).click();
    await (await chooser).setFiles({ name: 'soup.jpg', mimeType: 'image/jpeg', buffer });
    // The tab bar below has it too.
    const shown = page.locator('img[src*="profile_photo"]').filter({ visible: true });
    const sizeShown = () =>
      shown.evaluate((image: HTMLImageElement) => `${image.naturalWidth} × ${image.naturalHeight}`);
    await expect.poll(sizeShown).toBe(size);
    const stored = await page.request.get((await shown.getAttribute('src')) ?? '');
    expect([buffer.includes('Berlin'), (await stored.body()).includes('Berlin')]).toEqual([
      true,
      false,
    ]);
  }
});

test('an animation plays to its end without the internet', async ({ person, page }) => {
  await person.open('gallery');
  await page.getByRole('button', { name: 'Play the animation' }).click();
  await expect(page.getByText('Ended: 1')).toBeVisible();
  const opacityInTheMiddle = await page
    .locator('canvas')
    .evaluate(
      (canvas: HTMLCanvasElement) =>
        canvas.getContext('2d')?.getImageData(canvas.width / 2, canvas.height / 2, 1, 1).data[3],
    );
  expect(opacityInTheMiddle).toBe(255);
});
