import type { Page } from '@playwright/test';
import { buttons, type Place, SCREEN } from '../scripts/lib/tutorialScreens';
import { expect, test } from './person';

/** Taps a button where the picture shows it, as somebody who only sees the picture. */
async function tapInPicture(page: Page, { x, y, width, height }: Place) {
  const picture = page.getByTestId('picture-area');
  const area = await picture.boundingBox();
  if (!area) throw new Error('The picture has no place.');
  const scale = Math.min(area.width / SCREEN.width, area.height / SCREEN.height);
  // Its own tap waits until the screen has come to rest.
  await picture.tap({
    position: {
      x: area.width / 2 + (x + width / 2 - SCREEN.width / 2) * scale,
      y: area.height / 2 + (y + height / 2 - SCREEN.height / 2) * scale,
    },
  });
}

for (const viewport of [
  { width: 412, height: 915 },
  { width: 360, height: 740 },
]) {
  test(`the guide to importing is tapped through on its pictures, ${viewport.width} wide`, async ({
    person,
    page,
  }) => {
    await page.setViewportSize(viewport);
    await person.arrive({ recipes: 2 });
    await page.getByRole('button', { name: 'Add', exact: true }).tap();
    await page.getByText('Import recipes from social media').tap();
    await page.getByRole('button', { name: 'TikTok' }).tap();

    const says = (text: string) => expect(page.getByRole('heading', { name: text })).toBeVisible();
    await says('Find a recipe to save');
    await tapInPicture(page, buttons.TiktokStep1);
    await says('Tap the “More” button');
    await tapInPicture(page, buttons.TiktokStep2);
    await says('Tap the “Tavo” Button');
    await tapInPicture(page, buttons.TiktokStep3);
    await says('Saved to your Tavo!');
    await tapInPicture(page, buttons.FinalStep1);
    await says('Recipe imported!');
    await page.getByRole('button', { name: 'Next!' }).tap();
    await expect(page.getByTestId('picture-area')).toHaveCount(0);
    await expect(page.getByRole('tab').first()).toBeVisible();
  });
}
