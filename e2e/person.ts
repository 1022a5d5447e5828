import { randomUUID } from 'node:crypto';
import { test as base, expect, type Page } from '@playwright/test';

export { expect };

type Account = {
  username?: string;
  onboarded?: boolean;
  claims?: Record<string, unknown>;
  recipes?: number;
};

const consoleUrl = () => process.env.TAVO_CONSOLE_URL ?? '';

async function ask<Answer>(path: string, body?: unknown): Promise<Answer> {
  const response = await fetch(consoleUrl() + path, {
    method: body ? 'POST' : 'GET',
    body: body ? JSON.stringify(body) : undefined,
    headers: { 'Content-Type': 'application/json' },
  });
  if (!response.ok) throw new Error(`${path}: ${response.status} ${await response.text()}`);
  return response.json() as Promise<Answer>;
}

/** Someone with a phone of their own. */
export class Person {
  readonly name = `phone-${randomUUID()}`;
  readonly email = `${this.name}@example.com`;
  uid = '';

  constructor(readonly page: Page) {}

  async open(path = '') {
    await this.page.addInitScript((name) => {
      window.name = name;
    }, this.name);
    await this.page.goto(`${consoleUrl()}/app/${path}`);
  }

  /** Has an account, opens the app and is signed in without typing. */
  async arrive(account: Account = {}, path = '') {
    await this.open(path);
    await this.signIn(account);
  }

  /** Makes the account and signs in where the app is already open. */
  async signIn({ onboarded = true, ...account }: Account = {}) {
    const { uid } = await ask<{ uid: string }>('/accounts', {
      email: this.email,
      onboarded,
      ...account,
    });
    this.uid = uid;
    await ask(`/accounts/${uid}/sign-in`, { to: this.name });
  }

  /** The newest code in the person's mailbox. */
  async mailedCode(): Promise<string> {
    const mails = () => ask<{ code?: string }[]>(`/mail?to=${encodeURIComponent(this.email)}`);
    await expect.poll(async () => (await mails())[0]?.code).toBeTruthy();
    return (await mails())[0]?.code ?? '';
  }

  /** Shares into the app as another app would. */
  share = (content: { url: string } | { text: string } | { images: string[] }) =>
    ask('/share', { ...content, to: this.name });

  sample = (name: string) => `${consoleUrl()}/samples/${name}`;
}

/** A journey fails on an uncaught error or an error in the browser's console. */
export const test = base.extend<{ person: Person; expectedErrors: RegExp[] }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the first argument.
  expectedErrors: async ({}, use) => use([]),
  person: async ({ page, expectedErrors }, use) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(String(error.stack ?? error)));
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(message.text());
    });
    await use(new Person(page));
    const unexpected = errors.filter((text) => !expectedErrors.some((known) => known.test(text)));
    expect(unexpected).toEqual([]);
  },
});
