import { takeShortRoad, walkToSignIn } from './firstRun';
import { expect, test } from './person';

test('the legal documents open before and after signing in, and lead to one another', async ({
  person,
  page,
  context,
}) => {
  await takeShortRoad(page);
  await person.open();
  await page.getByRole('button', { name: 'Get started' }).click();
  await walkToSignIn(page);
  await page.getByRole('button', { name: 'Terms of Conditions' }).click();
  await expect(page.getByRole('heading', { name: '10. Miscellaneous' })).toBeAttached();
  await page.getByRole('button', { name: 'Back' }).last().click();

  const readPolicy = async () => {
    await page.getByRole('button', { name: 'Privacy Policy' }).click();
    const notice = context.waitForEvent('page');
    await page.getByRole('link', { name: 'Cookie Notice' }).click();
    await expect((await notice).getByRole('heading', { name: 'Cookie notice' })).toBeVisible();
    await (await notice).close();
    const contract = page.getByRole('link', { name: 'Creator Contract' });
    await contract.focus();
    await page.keyboard.press('Enter');
    await expect(page.getByRole('heading', { name: '2. The licence' })).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).last().click();
    await expect(contract).toBeInViewport();
    await page.getByRole('button', { name: 'Back' }).last().click();
  };
  await readPolicy();
  await page.getByRole('button', { name: 'Back' }).click();

  await person.signIn();
  await expect(page.getByRole('tab')).toHaveCount(4);
  await person.tapLink('kirorecipeapp://settings');
  await readPolicy();
  await page.getByRole('button', { name: 'Terms of Service' }).click();
  await expect(page.getByText('PLEASE READ THIS AGREEMENT')).toBeVisible();
});
