import type { Page } from '@playwright/test';

import { expect, test } from './person';

/** One can see through its right half. */
async function redLogo(page: Page) {
  const png = await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [900, 900];
    const context = canvas.getContext('2d');
    if (context) context.fillStyle = 'red';
    context?.fillRect(0, 0, 450, 900);
    return canvas.toDataURL('image/png').split(',')[1] ?? '';
  });
  return { name: 'me.png', mimeType: 'image/png', buffer: Buffer.from(png, 'base64') };
}

/** The picture at the top of a creator's page is the first there. */
const colourOfPicture = (page: Page) =>
  page
    .locator('img:visible')
    .first()
    .evaluate(async (shown: HTMLImageElement) => {
      const image = await createImageBitmap(await (await fetch(shown.src)).blob());
      const context = new OffscreenCanvas(image.width, image.height).getContext('2d');
      context?.drawImage(image, 0, 0);
      const [red = 0, green = 0] = context?.getImageData(20, 20, 1, 1).data ?? [];
      const [, , , alpha] = context?.getImageData(image.width - 20, 20, 1, 1).data ?? [];
      return red > 200 && green < 60 && alpha === 0 ? 'red' : 'another';
    });

test('a creator changes picture and biography, and a visitor who came meanwhile sees them', async ({
  person,
  page,
  meet,
}) => {
  await person.open();
  const uid = await person.makeAccount({ creator: true });
  const link = `creator/page-${uid}?fromSettings=1`;
  await person.open(link);
  await person.signInAs(uid);
  await page.getByRole('button', { name: 'Edit Profile' }).click();

  const visitor = await meet();
  // Whoever else has the link gets the page, not the tabs.
  await visitor.arrive({}, link);
  await visitor.page.getByRole('button', { name: 'Follow', exact: true }).click();
  await expect(visitor.page.getByRole('button', { name: 'Following' })).toBeVisible();
  await expect(visitor.page.getByRole('button', { name: 'Edit Profile' })).toBeHidden();

  const chooser = page.waitForEvent('filechooser');
  const avatar = page.getByRole('button', { name: 'Profile avatar' });
  await avatar.click();
  await (await chooser).setFiles(await redLogo(page));
  await avatar.locator('img').waitFor();
  const biography = 'Bread, and five kinds of cake.';
  await page.getByRole('textbox', { name: 'Add a bio' }).fill(biography);
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText(biography)).toBeVisible();
  await expect.poll(() => colourOfPicture(page)).toBe('red');

  await visitor.page.reload();
  await expect(visitor.page.getByText(biography)).toBeVisible();
  await expect.poll(() => colourOfPicture(visitor.page)).toBe('red');
  const following = visitor.page.getByRole('button', { name: 'Following' });
  await expect(following).toBeVisible();
  // A wide window, as of a tablet on its side, shows more than the picture.
  await visitor.page.setViewportSize({ width: 768, height: 480 });
  await expect(following).toBeInViewport({ ratio: 1 });
});

test('a slow save of a creator’s page takes nobody away from where they went meanwhile', async ({
  person,
  page,
}) => {
  await person.open();
  const uid = await person.makeAccount({ creator: true });
  await person.open(`creator/page-${uid}?fromSettings=1`);
  await person.signInAs(uid);
  await page.getByRole('button', { name: 'Edit Profile' }).click();
  const chooser = page.waitForEvent('filechooser');
  const avatar = page.getByRole('button', { name: 'Profile avatar' });
  await avatar.click();
  await (await chooser).setFiles(await redLogo(page));
  await avatar.locator('img').waitFor();

  let finishUpload = () => {};
  const isHeld = new Promise<void>((resolve) => {
    finishUpload = resolve;
  });
  await page.route(/\/v0\/b\//, async (route) => {
    if (route.request().method() === 'POST') await isHeld;
    await route.continue();
  });
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('button', { name: 'Save' })).toBeHidden();
  finishUpload();
  await expect.poll(() => colourOfPicture(page)).toBe('red');
  await expect(page.getByRole('button', { name: 'Edit Profile' })).toBeVisible();
});

test('a creator who looks after the page can add a recipe from there', async ({ person, page }) => {
  await person.open();
  const uid = await person.makeAccount({ creator: true });
  await person.open(`creator/page-${uid}?fromSettings=1`);
  await person.signInAs(uid);
  await page.getByRole('button', { name: 'Edit Profile' }).waitFor();
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await page.getByRole('button', { name: 'Links (URL)' }).click();
  await page.getByRole('textbox', { name: 'Paste a recipe url' }).press('Escape');
  await page.getByRole('tab', { name: 'Manage' }).click();
  await expect(page.getByRole('tab', { name: 'Manage', selected: true })).toBeVisible();
});

test('from the directory through the search to a creator and their recipes', async ({
  person,
  page,
}) => {
  await person.arrive();
  await page.getByRole('tab', { name: 'Social' }).click();
  await page.getByRole('button', { name: 'Creators' }).click();
  await page.getByRole('switch', { name: "Follow Pia's Table" }).last().click();
  await page.getByRole('tab', { name: 'Following' }).click();
  await expect(page.getByText('Slow Sundays').last()).not.toBeInViewport();
  await expect(page.getByRole('button', { name: "Pia's Table" }).last()).toBeInViewport();

  await page.getByRole('button', { name: 'Search creators' }).click();
  await expect(page.getByRole('button', { name: 'Slow Sundays' }).last()).toBeVisible();
  await page.keyboard.type('pia');
  await expect(page.getByRole('button', { name: 'Slow Sundays' }).last()).not.toBeInViewport();
  await page.getByRole('button', { name: "Pia's Table" }).last().click();
  await expect(page.getByRole('button', { name: 'Following' })).toBeVisible();

  await page.getByRole('button', { name: 'Folders' }).last().click();
  await expect(page.getByText('Bread and friends').last()).toBeVisible();
  await page.keyboard.type('soup');
  await expect(page.getByText('Bread and friends').last()).not.toBeInViewport();
  await page.getByText('Soup weather').last().click();
  await expect(page.getByText('Clear-the-fridge minestrone').last()).toBeInViewport();
});
