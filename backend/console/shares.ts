/** Something that another app hands over, as the phone's share sheet would. */
export type Share = { url: string } | { text: string } | { images: string[] };

/** What reaches a running app from the console. */
export type AppMessage =
  | { type: 'share'; share: Share }
  /** With `campaign`, the link comes as the attribution service would report it. */
  | { type: 'open'; url: string; campaign?: string }
  | { type: 'sign-in'; customToken: string };

type App = { names: string[]; deliver: (message: AppMessage) => void };

/** The app in the console's phone frame; its window has this name. */
export const CONSOLE_APP = 'console';

/**
 * Brings messages to running apps, each to exactly one. What finds no app waits for the next one
 * that fits. Without an address it is for the console's app, or else for the one that came last.
 */
export function createShares() {
  const apps = new Set<App>();
  let waiting: { to: string | undefined; message: AppMessage }[] = [];

  const find = (to: string | undefined) => {
    const newestFirst = [...apps].reverse();
    const named = newestFirst.find(({ names }) => names.includes(to ?? CONSOLE_APP));
    return named ?? (to === undefined ? newestFirst[0] : undefined);
  };

  return {
    /** Gives whether an app was there to take it at once. */
    send(message: AppMessage, to?: string): boolean {
      const app = find(to);
      if (app) app.deliver(message);
      else waiting.push({ to, message });
      return app !== undefined;
    },
    connect(names: string[], deliver: App['deliver']): () => void {
      const app = { names, deliver };
      apps.add(app);
      const due = waiting.filter(({ to }) => to === undefined || names.includes(to));
      waiting = waiting.filter((entry) => !due.includes(entry));
      for (const { message } of due) deliver(message);
      return () => void apps.delete(app);
    },
    clear() {
      waiting = [];
    },
  };
}
