import { expect, test } from './person';

// The phone may learn from a refused token that the account is gone.
test.use({ expectedErrors: /status of [45]00/ });

test('whoever deletes their account is signed out, and it is gone for everybody', async ({
  person,
  page,
  meet,
}) => {
  const username = `zoe${person.name.slice(-8)}`;
  await person.arrive({ username, recipes: 2 });
  await expect(page.getByRole('tab')).toHaveCount(4);
  await person.tapLink('kirorecipeapp://settings');
  await page.getByRole('button', { name: 'Personal Info' }).click();
  await page.getByRole('button', { name: 'Delete Account' }).click();
  const next = page.getByRole('button', { name: 'Continue' });
  await expect(next).toBeDisabled();
  await page.getByRole('radio', { name: 'Delete everything permanently' }).click();
  await next.click();

  const reason = page.getByRole('textbox', { name: 'What made you delete' });
  const submit = page.getByRole('button', { name: 'Submit and Delete Account' });
  await reason.fill('   ');
  await expect(submit).toBeDisabled();
  await reason.fill(' Moved to a cave ');
  await submit.click();

  // A failure is told, and nothing is lost.
  await page.route('**/delete_account', (route) => route.fulfill({ status: 500, body: '{}' }), {
    times: 1,
  });
  const confirm = page.getByRole('button', { name: 'I understand, delete' });
  await confirm.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(reason).toHaveValue(' Moved to a cave ');

  await submit.click();
  await confirm.click();
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  await expect(page.getByText('Welcome back!')).toHaveCount(0);
  const reasons = async () =>
    (await person.reports({ service: 'productAnalytics', name: 'account_deleted' })).map(
      ({ properties }) => Object(properties).reason,
    );
  await expect.poll(reasons).toContain('Moved to a cave');
  await page.reload();
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();

  // The name is free again, as nothing of theirs is left.
  const somebody = await meet();
  await somebody.arrive({ username });
  await expect(somebody.page.getByRole('tab').last()).toHaveText('Z');
});

test.describe('a connection that breaks off', () => {
  test.use({ expectedErrors: /Failed to load resource/ });

  test('between the deletion and its answer leaves nobody signed in to an account that is gone', async ({
    person,
    page,
  }) => {
    await person.arrive({}, 'settings');
    await page.getByRole('button', { name: 'Personal Info' }).click();
    await page.getByRole('button', { name: 'Delete Account' }).click();
    await page.getByRole('radio', { name: 'Delete everything permanently' }).click();
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByRole('textbox', { name: 'What made you delete' }).fill('Moved to a cave');
    await page.getByRole('button', { name: 'Submit and Delete Account' }).click();
    await page.route('**/delete_account', async (route) => {
      await route.fetch();
      await route.abort();
    });
    await page.getByRole('button', { name: 'I understand, delete' }).click();
    await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
    await expect(page.getByText('Welcome back!')).toHaveCount(0);
    await expect(page.getByRole('button', { name: 'OK' })).toHaveCount(0);
  });
});
