import { takeShortRoad } from './firstRun';
import { expectFit, setTextSize } from './fit';
import { expect, type Person, test } from './person';

/** On a phone where somebody stopped there, signed in already. */
async function openFirstRunPage(person: Person, name: string) {
  await person.page.addInitScript((current) => {
    if (self.origin === 'null') return;
    localStorage.setItem('ONBOARDING_VARIANT', 'A');
    localStorage.setItem('ONBOARDING_CURRENT_PAGE', current);
  }, name);
  await person.arrive({ onboarded: false, newcomer: true });
}

test.use({ locale: 'de-DE', viewport: { width: 360, height: 740 } });

test('a phone in German is greeted in German, and long words fit their buttons', async ({
  person,
  page,
}) => {
  await person.arrive({}, 'settings');
  await expect(page.locator('html')).toHaveAttribute('lang', 'de');
  await page.getByRole('button', { name: 'Abmelden' }).click();
  const answer = page.getByText('Ja, abmelden');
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

test.describe('in Russian', () => {
  test.use({ locale: 'ru-RU' });

  test('long words leave room for what stands beside them', async ({ person, page }) => {
    await person.arrive({}, 'settings');
    const status = page.getByText('Открытый');
    await status.scrollIntoViewIfNeeded();
    await expect(status).toBeInViewport({ ratio: 1 });

    await page.getByRole('button', { name: 'Политика конфиденциальности' }).click();
    const title = page.getByRole('heading', { name: 'Политика конфиденциальности' });
    await expect(title).toBeInViewport({ ratio: 1 });
    const back = page.getByRole('button', { name: 'Назад' }).last();
    // Waits until the screen has slid in.
    await back.hover();
    const [left, right] = await Promise.all([back.boundingBox(), title.boundingBox()]);
    expect(right?.x).toBeGreaterThan((left?.x ?? 0) + (left?.width ?? 0));
  });
});

test.describe('in English', () => {
  test.use({ locale: 'en-US' });

  test('no short word of the welcome stands alone on its line', async ({ person, page }) => {
    await takeShortRoad(page);
    await person.open();
    const heading = page.getByRole('heading', { name: /Wherever you find/ });
    await expect(heading).toBeVisible();
    const isAlone = await heading.evaluate((box) => {
      const text = box.firstChild as Text;
      const word = document.createRange();
      const topOf = (letters: string) => {
        const start = text.data.indexOf(letters);
        word.setStart(text, start);
        word.setEnd(text, start + letters.length);
        return word.getBoundingClientRect().top;
      };
      return topOf('it.') > topOf('find') + 1;
    });
    expect(isAlone).toBe(false);
  });
});

test.describe('in Danish', () => {
  test.use({ locale: 'da-DK' });

  test('the times of a recipe stay on the line of their labels', async ({ person, page }) => {
    await person.arrive({}, 'recipes/beef-chilli');
    for (const time of [/^Forb.*: 25/, /^Tilberedning: 2:30/]) {
      const height = async () => (await page.getByText(time).last().boundingBox())?.height;
      await expect.poll(height).toBeLessThan(30);
    }
  });
});

test.describe('in Hebrew', () => {
  test.use({ locale: 'he-IL' });

  test('titles and labels that are read from the right stand on the left', async ({
    person,
    page,
  }) => {
    await person.arrive();
    await page.getByRole('button', { name: 'הוספה', exact: true }).click();
    await page.getByRole('button', { name: 'ידני' }).click();
    for (const text of ['שם המתכון?', 'כתוב את שם המתכון']) {
      const distance = () =>
        page.getByText(text, { exact: true }).evaluate((element) => {
          const letters = document.createRange();
          letters.selectNodeContents(element);
          return letters.getBoundingClientRect().left;
        });
      await expect.poll(distance).toBeLessThan(110);
    }
  });
});

test('a long word that begins a line doesn’t make its heading smaller in Safari', async ({
  person,
  page,
}) => {
  await page.addInitScript(() => {
    const { getClientRects } = Range.prototype;
    // Safari adds the empty end of the line before.
    Range.prototype.getClientRects = function (this: Range) {
      const rects = [...getClientRects.call(this)];
      const before = this.cloneRange();
      before.setEnd(this.startContainer, this.startOffset);
      before.setStart(this.startContainer, Math.max(0, this.startOffset - 2));
      const end = getClientRects.call(before)[0];
      const isNewLine = end && rects[0] && end.top < rects[0].top;
      const added = isNewLine ? [new DOMRect(end.right, end.top, 0, end.height)] : [];
      return [...added, ...rects] as unknown as DOMRectList;
    };
  });
  await openFirstRunPage(person, 'CreateUsername');
  const heading = page.getByRole('heading', { name: 'Wähle deinen Benutzernamen' });
  await expect(heading).toBeVisible();
  await expect(heading).toHaveCSS('font-size', '32px');
});

test.describe('in large type on a small phone', () => {
  test.beforeEach(({ page }) => setTextSize(page, 130));

  test('labels stay in their buttons, and words whole', async ({ person, page }) => {
    await person.open('recipes/miso-ramen');
    await person.signInAs('mia');
    // The assistant's plate makes way for the tabs.
    const [tab, plate] = [
      page.getByText('Zubereitung'),
      page.getByRole('button', { name: /assistent/i }),
    ];
    await expect
      .poll(async () => {
        const [label, disc] = await Promise.all([tab.first().boundingBox(), plate.boundingBox()]);
        return (disc?.x ?? 0) - (label?.x ?? 0) - (label?.width ?? 0);
      })
      .toBeGreaterThan(0);
    await page.getByRole('button', { name: 'Deine Rezension bearbeiten' }).scrollIntoViewIfNeeded();
    await expectFit(page);
    await person.open('home');
    await expect(page.getByText('Weeknights')).toBeVisible();
    await expectFit(page);
    await page.getByRole('tab').last().click();
    await page.getByText('Mehr anzeigen').first().scrollIntoViewIfNeeded();
    await expectFit(page);
  });

  test('a long word in a heading of the first run isn’t broken', async ({ person, page }) => {
    await openFirstRunPage(person, 'CreateUsername');
    await expect(page.getByRole('heading', { name: 'Wähle deinen Benutzernamen' })).toBeVisible();
    await expectFit(page);
  });

  test('a long name, questions and steps have room', async ({ person, page }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
    const isCut = (text: string) =>
      page
        .getByText(text)
        .last()
        .evaluate((box) => box.scrollWidth > box.clientWidth + 1);
    await person.arrive({ recipes: 2, newcomer: true });
    await expect(page.getByText('2 / 5')).toBeVisible();
    await expectFit(page);

    await page.getByRole('tab').nth(1).click();
    const banner = page.getByText('Sieh, was deine Freunde kochen');
    await expect(banner).toBeVisible();
    const [title, find] = await Promise.all([
      banner.boundingBox(),
      button('Freunde finden').boundingBox(),
    ]);
    expect((title?.y ?? 0) + (title?.height ?? 0)).toBeLessThan(find?.y ?? 0);
    await expectFit(page);

    await button('Hinzufügen').click();
    await button('Manuell').click();
    await expect(page.getByText('Rezeptname?')).toBeVisible();
    await expect.poll(() => isCut('Rezeptname?')).toBe(false);
    await expectFit(page);
    const label = page.getByText('Name des Rezepts');
    await expect(label).toHaveCSS('font-size', '16px');
    await page.getByRole('textbox', { name: 'Name des Rezepts' }).focus();
    await expect(label).toHaveCSS('font-size', '14px');
    await button('Schließen').click();

    await person.share({
      text: 'Zwetschgenkuchen\n\nZutaten\n1 kg Zwetschgen\n\nZubereitung\nBacken.',
    });
    await expect(page.getByText('3 / 5')).toBeVisible();
    await person.tapLink(`${new URL(page.url()).origin}/your-kitchen`);
    await expect(page.getByText('Neues Rezept erstellen')).toBeVisible();
    await expectFit(page);
    await page
      .getByRole('button', { name: /^Zwetschgenkuchen/ })
      .last()
      .click();
    await page.getByRole('button', { name: /assistent/i }).click();
    await button('Auf die Einkaufsliste').click();
    await expect(page.getByRole('slider')).toBeVisible();
    await expectFit(page);
    await page.getByRole('button', { name: /^1 .*hinzufügen/ }).click();
    await expect(page.getByText('In welche Liste möchtest du importieren?')).toBeVisible();
    await expectFit(page);
  });

  test('the digits of a code stand in their column, and the hours of a timer beside its ring', async ({
    person,
    page,
  }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
    await person.open();
    await button('Anmelden').click();
    await button('Weiter mit E-Mail').click();
    await page.getByRole('textbox').fill(person.email);
    await page.keyboard.press('Enter');
    const [heading, digit] = [page.getByRole('heading').last(), page.getByLabel('1 / 6')];
    await expect(digit).toBeFocused();
    const [above, first] = await Promise.all([heading.boundingBox(), digit.boundingBox()]);
    expect(first?.x).toBeGreaterThanOrEqual(above?.x ?? 0);

    await person.signIn({ email: `timer-${person.email}` });
    await person.tapLink(`${new URL(page.url()).origin}/recipes/beef-chilli`);
    await page.getByRole('tab', { name: 'Zubereitung' }).click();
    await page.getByText('2 hours', { exact: true }).click();
    const timer = page.getByRole('timer');
    const [time, ring] = await Promise.all([
      timer.getByText('02:00:00').boundingBox(),
      timer.locator('svg').boundingBox(),
    ]);
    expect((time?.x ?? 0) + (time?.width ?? 0)).toBeLessThan((ring?.x ?? 0) - 8);
  });

  test.describe('the smallest', () => {
    test.use({ viewport: { width: 320, height: 640 } });

    test('the hint to an empty kitchen leaves the first steps uncovered', async ({
      person,
      page,
    }) => {
      await person.arrive({ newcomer: true });
      await expect(page.getByText('Folge Freunden')).toBeVisible();
      const isHintSeen = () =>
        page
          .getByText('Speichere dein erstes Rezept')
          .evaluate((hint) => hint.checkVisibility({ opacityProperty: true }));
      await expect.poll(isHintSeen).toBe(false);
      await expectFit(page);
      await page.setViewportSize({ width: 412, height: 915 });
      await expect.poll(isHintSeen).toBe(true);

      await page.setViewportSize({ width: 320, height: 640 });
      await page.getByRole('button', { name: 'Hinzufügen', exact: true }).click();
      await page.getByRole('button', { name: 'Manuell' }).click();
      const next = page.getByText('Weiter', { exact: true });
      await expect(next).toBeVisible();
      await expect.poll(() => next.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
    });

    test('a creator’s name leaves room for the badge beside it', async ({ person, page }) => {
      await person.open();
      const uid = await person.makeAccount({ creator: true });
      await person.open(`creator/page-${uid}`);
      await person.signInAs(uid);
      const name = page.getByRole('heading', { name: 'Somebody new' });
      await expect(name.locator('xpath=following-sibling::*')).toBeInViewport({ ratio: 1 });
      await expectFit(page);
    });
  });
});
