import { randomUUID } from 'node:crypto';
import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { expectAccess } from './access';

export { expect };

type Account = {
  email?: string;
  password?: string;
  username?: string;
  onboarded?: boolean;
  newcomer?: boolean;
  claims?: Record<string, unknown>;
  recipes?: number;
  groceries?: number;
  plates?: number;
  creator?: boolean;
};

/** Someone with a phone of their own. */
export class Person {
  readonly name = `phone-${randomUUID()}`;
  readonly email = `${this.name}@example.com`;
  uid = '';

  constructor(
    readonly page: Page,
    private readonly backendUrl = process.env.TAVO_CONSOLE_URL ?? '',
  ) {}

  private async ask<Answer>(path: string, body?: unknown): Promise<Answer> {
    const response = await fetch(this.backendUrl + path, {
      method: body ? 'POST' : 'GET',
      body: body ? JSON.stringify(body) : undefined,
      headers: { 'Content-Type': 'application/json' },
    });
    if (!response.ok) throw new Error(`${path}: ${response.status} ${await response.text()}`);
    return response.json() as Promise<Answer>;
  }

  async open(path = '') {
    await this.page.addInitScript((name) => {
      window.name = name;
      // Not every browser has it.
      Reflect.deleteProperty(window, 'navigation');
    }, this.name);
    await this.page.goto(`${this.backendUrl}/app/${path}`);
  }

  /** Has an account, opens the app and is signed in without typing. */
  async arrive(account: Account = {}, path = '') {
    await this.open(path);
    await this.signIn(account);
  }

  /** Makes the account and signs in where the app is already open. */
  async signIn(account: Account = {}) {
    await this.signInAs(await this.makeAccount(account));
  }

  async makeAccount({ onboarded = true, ...account }: Account = {}): Promise<string> {
    const fields = { email: this.email, onboarded, ...account };
    const { uid } = await this.ask<{ uid: string }>('/accounts', fields);
    if (!account.newcomer) {
      await this.page.addInitScript(rememberFirstRecipe, uid);
      await this.page.evaluate(rememberFirstRecipe, uid);
    }
    return uid;
  }

  async signInAs(uid: string) {
    this.uid = uid;
    await this.ask(`/accounts/${uid}/sign-in`, { to: this.name });
  }

  /** Fails unless everyone can use the screen that shows. */
  checkAccess = () => expectAccess(this.page);

  /** Newest first. */
  mails = () =>
    this.ask<{ code?: string; text: string }[]>(`/mail?to=${encodeURIComponent(this.email)}`);

  /** Turns an installed clock past a time-out, again if the app had not begun to wait yet. */
  async outwait(ms: number, outcome: Locator) {
    await expect(async () => {
      await this.page.clock.fastForward(ms);
      await expect(outcome).toBeVisible({ timeout: 3000 });
    }).toPass({ timeout: 30_000 });
  }

  /** The newest code in the person's mailbox. */
  async mailedCode(): Promise<string> {
    await expect.poll(async () => (await this.mails())[0]?.code).toBeTruthy();
    return (await this.mails())[0]?.code ?? '';
  }

  /** Shares into the app as another app would. */
  share = (content: { url: string } | { text: string } | { images: string[] }) =>
    this.ask('/share', { ...content, to: this.name });

  /** Opens a link into the app, as a tap on it in another app would. */
  tapLink = (url: string, campaign?: string) => this.ask('/open', { url, campaign, to: this.name });

  /** What running apps have told their outside services. */
  reports = (filter: Record<string, string>) =>
    this.ask<Record<string, unknown>[]>(`/events?${new URLSearchParams(filter)}`);

  /** Every phone of this back end knows them then. */
  addContact = (name: string, email: string) => this.ask('/contacts', { name, email });

  /** What the person's friends may give when they sign up. */
  async referralCode(): Promise<string> {
    const accounts = await this.ask<{ uid: string; referralCode: string }[]>('/accounts');
    return accounts.find(({ uid }) => uid === this.uid)?.referralCode ?? '';
  }

  takeDown = (recipeId: string) => this.ask(`/recipes/${recipeId}/take-down`, {});

  sample = (name: string) => `${this.backendUrl}/samples/${name}`;
}

/** Runs in the page: this phone has cheered the person's first recipe already. */
const rememberFirstRecipe = (uid: string) => {
  // Empty and embedded pages have no storage.
  if (self.origin === 'null') return;
  localStorage.setItem(`FIRST_RECIPE_SAVED_CELEBRATION_SHOWN_${uid}`, 'true');
};

type Fixtures = {
  person: Person;
  /** Somebody else, with a phone of their own. */
  meet: (backendUrl?: string) => Promise<Person>;
  /** Errors in the console that belong to the journey. */
  expectedErrors: RegExp | undefined;
  watch: (page: Page) => void;
};

/** A journey fails on an uncaught error, an error in the browser's console, and an end that isn't for everyone. */
export const test = base.extend<Fixtures>({
  expectedErrors: [undefined, { option: true }],
  watch: async ({ expectedErrors }, use, testInfo) => {
    const errors: string[] = [];
    const pages: Page[] = [];
    await use((page) => {
      pages.push(page);
      page.on('pageerror', (error) => errors.push(error.stack || String(error)));
      page.on('console', (message) => {
        // Firebase looks with this picture whether it is the internet that is lost.
        const isProbe = message.location().url.includes('cleardot.gif');
        // Somebody else was quicker to change a document, so the app does it once more.
        const isOvertaken = /:commit\b.* 409\b/.test(`${message.location().url} ${message.text()}`);
        if (message.type() === 'error' && !isProbe && !isOvertaken) errors.push(message.text());
      });
    });
    expect(errors.filter((text) => !expectedErrors?.test(text))).toEqual([]);
    if (testInfo.errors.length) return;
    for (const page of pages) {
      if (!page.isClosed() && page.url().includes('/app/')) await expectAccess(page);
    }
    // Their apps would go on working beside all later journeys.
    for (const page of pages) await page.context().close();
  },
  person: async ({ page, watch }, use) => {
    watch(page);
    await use(new Person(page));
  },
  meet: async ({ browser, watch }, use) => {
    await use(async (backendUrl) => {
      const page = await (await browser.newContext()).newPage();
      watch(page);
      return new Person(page, backendUrl);
    });
  },
});
