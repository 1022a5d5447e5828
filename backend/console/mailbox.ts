import type { Mailbox } from '../types';
import type { Feed } from './feed';

export type Mail = Parameters<Mailbox['send']>[0] & { sentAt: string };

const KEPT = 500;

/** Mails never leave this machine. They are gone after a restart, as the codes in them soon are. */
export function createMailbox(feed: Feed, now: () => Date) {
  const mails: Mail[] = [];
  return {
    send(mail) {
      mails.unshift({ ...mail, sentAt: now().toISOString() });
      mails.length = Math.min(mails.length, KEPT);
      feed.publish('mail', {});
    },
    /** Newest first. */
    list: (to?: string) => mails.filter((mail) => !to || mail.to === to.trim().toLowerCase()),
    clear: () => void mails.splice(0),
  } satisfies Mailbox & Record<string, unknown>;
}
