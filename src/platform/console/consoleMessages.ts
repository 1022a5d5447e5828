import { settings } from '../settings';

type Messages = {
  share: { url?: string; text?: string; images?: string[] };
  open: string;
  campaign: { deep_link_value: string; campaign: string };
  signIn: string;
};
type Handlers = { [Type in keyof Messages]?: (content: Messages[Type]) => void };
type Packet =
  | { type: 'share'; share: Messages['share'] }
  | { type: 'open'; url: string; campaign?: string }
  | { type: 'sign-in'; customToken: string };

const handlers: Handlers = {};
let isListening = false;

/** What the console of the local back end sends into an app that runs in a browser. */
export function onConsoleMessage<Type extends keyof Messages>(
  type: Type,
  handler: (content: Messages[Type]) => void,
): void {
  Object.assign(handlers, { [type]: handler });
  if (isListening || !settings.useEmulators || typeof EventSource === 'undefined') return;
  isListening = true;
  const stream = new EventSource(
    `${settings.consoleUrl}/shares?app=${encodeURIComponent(window.name)}`,
  );
  stream.addEventListener('message', ({ data }) => {
    const packet: Packet = JSON.parse(data);
    if (packet.type === 'share') handlers.share?.(packet.share);
    else if (packet.type === 'sign-in') handlers.signIn?.(packet.customToken);
    else if (!packet.campaign) handlers.open?.(packet.url);
    else handlers.campaign?.({ deep_link_value: packet.url, campaign: packet.campaign });
  });
}
