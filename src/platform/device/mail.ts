import { openUrl } from './links';

export type Mail = { to: string; subject: string; body: string };

/** Opens a new mail in the person's mail app. */
export const composeMail = ({ to, subject, body }: Mail): Promise<boolean> =>
  openUrl(`mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`);
