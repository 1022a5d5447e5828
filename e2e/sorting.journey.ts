import { dragOnto, POINTERS } from './dragging';
import { expect, test } from './person';

for (const pointer of POINTERS) {
  test(`rows and tiles are sorted with the ${pointer}`, async ({ person, page }) => {
    await person.open('gallery');
    const handle = (name: string) => page.getByRole('button', { name: `Move ${name}` });
    const tile = (name: string) => page.getByText(name, { exact: true });
    await page.getByText(/^Rows:/).evaluate((note) => note.scrollIntoView({ block: 'center' }));

    await dragOnto(handle('Flour'), handle('Milk'), pointer);
    await expect(page.getByText('Rows: Eggs, Milk, Flour')).toBeVisible();
    await dragOnto(tile('Stew'), tile('Pie'), pointer);
    await expect(page.getByText('Tiles: Soup, Stew, Pie, Tart')).toBeVisible();
  });
}

test('rows are sorted with the arrow keys', async ({ person, page }) => {
  await person.open('gallery');
  await page.getByRole('button', { name: 'Move Flour' }).press('ArrowDown');
  await expect(page.getByText('Rows: Eggs, Flour, Milk')).toBeVisible();
  await page.keyboard.press('ArrowDown');
  await expect(page.getByText('Rows: Eggs, Milk, Flour')).toBeVisible();
});
