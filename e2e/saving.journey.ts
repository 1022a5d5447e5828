/*
 * Puts recipes into folders from the menu on a kitchen card, and takes recipes and folders away
 * again. That menu is opened by a long press of mouse or finger or by a right click, and leads
 * through "Add to folder" and "New Folder" to the sheet that nameFolder fills in. The later groups
 * repeat parts of this with real touch events and with the connection cut.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './person';

/**
 * Takes a locator too, so that a search can be kept to one dialog when others lie beneath it.
 */
const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });

async function nameFolder(page: Page, name: string) {
  const sheet = page.getByRole('dialog', { name: 'Create folder' });
  await sheet.getByRole('textbox', { name: 'Name' }).fill(name);
  await button(sheet, 'Create').click();
}

test('a recipe goes into a folder that is made on the way, and both are deleted', async ({
  person,
  page,
}) => {
  await person.arrive({ recipes: 2 });
  const card = button(page, /apple pie/);
  await card.hover();
  // The menu has to open while the mouse is still held down, and to stay when it is let go.
  await page.mouse.down();
  await expect(button(page, 'Add to folder')).toBeVisible();
  await page.mouse.up();
  await button(page, 'Add to folder').click();

  await button(page, 'New Folder').click();
  await nameFolder(page, 'Sundays');
  await page.getByRole('checkbox', { name: 'Sundays 0 saved' }).click();
  await button(page, 'Save (1)').click();
  await expect(page.getByRole('dialog')).toBeHidden();

  await card.click({ button: 'right' });
  await button(page, 'Add to folder').click();
  // The count has gone from 0 to 1, yet the folder isn't ticked in advance for the next choice.
  await expect(page.getByRole('checkbox', { name: 'Sundays 1 saved' })).not.toBeChecked();
  await button(page.getByRole('dialog', { name: 'Save to folder' }), 'Dismiss').click();
  await expect(page.getByRole('dialog')).toBeHidden();

  await card.click({ button: 'right' });
  await button(page, 'Delete Recipe').click();
  await button(page, 'Yes, I want to delete').click();
  await expect(card).toBeHidden();

  await button(page, 'Sundays').click({ button: 'right' });
  await button(page, 'Delete Folder').click();
  await button(page, 'Yes, delete').click();
  // With its only folder gone, the kitchen offers the first one again, and the name typed earlier
  // has not stayed in the field.
  await button(page, 'Create your first folder!').click();
  await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('');
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true, viewport: { width: 360, height: 640 } });

  test('the end of a long press chooses nothing in the menu below it', async ({ person, page }) => {
    await person.arrive({ recipes: 2 });
    const card = button(page, /apple pie/);
    // A trial tap waits until the card stands still, so that the position read next is still right
    // when the finger comes down.
    await card.tap({ trial: true });
    const { x = 0, y = 0 } = (await card.boundingBox()) ?? {};
    const screen = await page.context().newCDPSession(page);
    const touchPoints = [{ x: x + 60, y: y + 20 }];
    await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    // The finger is still down here. The menu must be fully in view before it lifts, or the
    // release would have nothing to hit.
    await expect(button(page, 'Delete Recipe')).toBeInViewport({ ratio: 1 });
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await button(page, 'Delete Recipe').tap();
    await expect(button(page, 'Yes, I want to delete')).toBeVisible();
  });
});

test.describe('without a connection', () => {
  test.use({ expectedErrors: /ERR_INTERNET_DISCONNECTED|Firestore/ });

  test('a folder keeps its typed name, and a second try makes no second folder', async ({
    person,
    page,
  }) => {
    // Installed before the page loads, so that the page's timers run on this clock.
    await page.clock.install();
    await person.arrive({ recipes: 2 });
    await button(page, /apple pie/).click({ button: 'right' });
    await button(page, 'Add to folder').click();
    await button(page, 'New Folder').click();
    // Cut only once the sheet is open, so that creating the folder is what fails.
    await page.context().setOffline(true);
    await nameFolder(page, 'Sundays');
    await person.outwait(11_000, button(page, 'OK'));
    await button(page, 'OK').click();
    await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('Sundays');

    await page.context().setOffline(false);
    await button(page, 'Create').click();
    // The first try may still have been waiting to be sent, but both tries together must come to
    // one folder.
    await expect(page.getByRole('checkbox', { name: /Sundays/ })).toHaveCount(1);
  });
});
