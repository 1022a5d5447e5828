import { expect, test } from './person';

test.use({ locale: 'de-DE', viewport: { width: 360, height: 740 } });

test('a phone in German is greeted in German, and long words fit their buttons', async ({
  person,
  page,
}) => {
  await person.arrive({}, 'settings');
  await page.getByRole('button', { name: 'Abmelden' }).click();
  const answer = page.getByText('Ja, ich möchte mich abmelden');
  await expect(answer).toBeVisible();
  await expect
    .poll(() =>
      answer.evaluate(
        (text) =>
          text.scrollWidth <= text.clientWidth + 1 && text.scrollHeight <= text.clientHeight + 2,
      ),
    )
    .toBe(true);
});
