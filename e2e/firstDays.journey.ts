/*
 * Three journeys through a newcomer's first days: the cheers for saved recipes, the pages about
 * what is new, and the first photo. The first counts up from an empty kitchen, so the order of its
 * saves matters; the other two begin with four recipes. Much of what is checked is that something
 * stays away, which is why a sign of progress is usually awaited first.
 */
import type { FileChooser } from '@playwright/test';

import { expect, test } from './person';

const FIRST = 'Recipe saved!';
const FIFTH = 'Your taste profile is here!';

test('a newcomer is cheered for the first recipe and for the fifth, once each', async ({
  person,
  page,
}) => {
  await person.arrive({ newcomer: true, username: `new${person.name.slice(-8)}` });
  await expect(page.getByText('Save your next recipe!')).toBeVisible();

  // Waiting for the button of the recipe keeps the saves one after the other. It need only be
  // attached, so it may be out of sight.
  const save = async (sample: string, name: RegExp) => {
    await person.share({ url: person.sample(sample) });
    await expect(page.getByRole('button', { name }).first()).toBeAttached();
  };
  // Not through save, because here the cheer itself is awaited.
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(page.getByText(FIRST)).toBeVisible();
  await page.getByRole('button', { name: 'Maybe later' }).tap();
  await expect(page.getByText(FIRST)).toBeHidden();
  await expect(page.getByText('1 / 5')).toBeVisible();

  await save('bean-soup', /soup/i);
  await save('green-sauce', /sauce/i);
  await save('leek-gratin', /gratin/i);
  await expect(page.getByText('4 / 5')).toBeVisible();
  // Checked after the counter has moved from 1 to 4, since toBeHidden passes at once and would
  // miss a cheer still on its way.
  await expect(page.getByText(FIRST)).toBeHidden();

  await person.share({ url: person.sample('oven-pancake') });
  await expect(page.getByText(FIFTH)).toBeVisible();
  await expect(page.getByText(FIRST)).toBeHidden();
  // Who thinks better of sharing is still there.
  await page.getByRole('button', { name: 'Share your flavor profile' }).tap();
  const sharing = page.getByRole('dialog', { name: 'Share' });
  await expect(sharing).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sharing).toBeHidden();
  await page.getByRole('button', { name: "I'll keep it to myself" }).tap();
  await expect(page.getByText(FIFTH)).toBeHidden();

  // The step is done and has gone. After a restart nothing is cheered again.
  await expect(page.getByRole('button', { name: /Save 5 recipes/ })).toBeHidden();
  await page.reload();
  // These buttons show that Home is up again before the sixth recipe is shared.
  await expect(page.getByRole('button', { name: /Follow a friend/ })).toBeVisible();
  await expect(page.getByRole('button', { name: "What's new" })).toBeVisible();
  await save('plum-cake', /cake/i);
  await expect(page.getByText(FIRST)).toBeHidden();
  await expect(page.getByText(FIFTH)).toBeHidden();
});

test('what’s new is left by its own buttons only, and then counts as seen', async ({
  person,
  page,
}) => {
  await person.arrive({ newcomer: true, recipes: 4 });
  const button = page.getByRole('button', { name: "What's new" });
  await button.tap();
  const title = page.getByText('Your profile is ready');
  await expect(title).toBeAttached();
  // Both Escape and the browser's way back are tried before the title is checked, so neither may
  // close the page.
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(title).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).tap();
  await expect(title).toHaveCount(0);
  await expect(page.getByText('4 / 5')).toBeVisible();
  await expect(button).toHaveCount(0);
});

test('the browser’s back button keeps a photo picked after what’s new, and leads home', async ({
  person,
  page,
}) => {
  await person.arrive({ newcomer: true, recipes: 4 });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // The wait begins before the click and is awaited after it, or the event could pass unnoticed.
  // The parameter takes whatever setFiles takes: a path or a file made in memory.
  const pick = async (photo: Parameters<FileChooser['setFiles']>[0]) => {
    const chooser = page.waitForEvent('filechooser');
    await button('Add your first plate').click();
    await (await chooser).setFiles(photo);
  };
  await button("What's new").click();
  await button("Let's go").click();
  await button('Try it now').click();

  // Four letters under the name of a HEIC picture cannot be decoded, so this pick has to fail. The
  // next one shows that a failure does not block another try.
  await pick({ name: 'dish.heic', mimeType: 'image/heic', buffer: Buffer.from('heic') });
  await page.getByRole('dialog', { name: 'Photo selection failed' }).waitFor();
  await button('OK').click();

  await pick('backend/seed/pictures/banana-bread.webp');
  await button('Link a recipe').waitFor();
  // With a photo picked, going back asks first. Discard drops the photo, and only the next step
  // back leads to Home.
  await page.goBack();
  await button('Discard').click();
  await expect(button('Link a recipe')).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});
