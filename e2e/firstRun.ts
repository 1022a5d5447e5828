import type { Page } from '@playwright/test';
import { expect } from './person';

/** Of two pages with such a button, the one that fades out comes first. */
export const newestButton = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

const press = (page: Page, name: string) => newestButton(page, name).click();

/** Before the app opens: this phone walks the shorter road, and has answered about notifications. */
export const takeShortRoad = (page: Page) =>
  page.addInitScript(() => {
    if (self.origin === 'null') return;
    localStorage.setItem('ONBOARDING_VARIANT', 'B');
    // biome-ignore lint/suspicious/noDocumentCookie: the newer cookie store needs a secure page
    document.cookie = 'tavo_push_permission=denied; path=/';
  });

/** From the first page of the short road to the one that asks for an account. */
export async function walkToSignIn(page: Page, source = 'Google') {
  await page.getByRole('radio', { name: source }).click();
  await tapThroughTutorial(page);
  await expect(page.getByText('Save your progress')).toBeVisible();
}

export async function tapThroughTutorial(page: Page) {
  const next = page.getByRole('button', { name: 'Next!' });
  const hotspot = page.getByRole('button', { name: 'Tap the button' });
  for (let isLast = false; !isLast; ) {
    // The last picture's button slides in first.
    await hotspot.or(next).first().waitFor();
    isLast = await next.isVisible();
    await (isLast ? next : hotspot.first()).click();
  }
}

/** From the sign-in on the short road to the app. */
export async function walkHome(page: Page, username: string) {
  await press(page, 'Sounds good');
  await press(page, 'Show me how');
  await walkLastPages(page, username);
}

/** The pages with which both roads end. */
async function walkLastPages(page: Page, username: string) {
  await page.getByRole('radio').first().click();
  await press(page, 'Continue');
  await page.getByRole('textbox').fill(username);
  await press(page, 'Continue');
  await press(page, 'Skip');
  await expect(page.getByRole('tab')).toHaveCount(4);
}
