import type { SocialLink } from '#/core/creators/records';
import { isWebAddress } from '#/platform/screen/webAddress';
import type { IconName } from '#/ui/icon/Icon';

const platformIcons: Record<string, IconName> = {
  amazon: 'AmazonIcon',
  instagram: 'InstagramIcon',
  facebook: 'FacebookIcon',
  youtube: 'YoutubeIcon',
  tiktok: 'TiktokIcon',
  twitter: 'xIcon',
  x: 'xIcon',
  snapchat: 'SnapchatIcon',
  pinterest: 'PinterestIcon',
  discord: 'DiscordIcon',
  spotify: 'SpotifyIcon',
  twitch: 'TwitchIcon',
  reddit: 'RedditIcon',
  telegram: 'TelegramIcon',
  whatsapp: 'WhatsAppIcon',
  threads: 'ThreadsIcon',
  tumblr: 'TumblrIcon',
};

export const getPlatformIconName = (platform = ''): IconName =>
  platformIcons[platform.toLowerCase()] ?? 'networkIcon';

/** Creators type these themselves: only what leads to a web page may be opened. */
export function webAddressOf(link = ''): string | null {
  const address = link.trim();
  if (!address) return null;
  if (isWebAddress(address)) return address;
  // A host has a dot before its port, and a scheme before its colon has none.
  return /^[a-z][a-z\d+-]*:/i.test(address) ? null : `https://${address}`;
}

export const shownSocialLinks = (links: readonly SocialLink[] = []) =>
  links.flatMap(({ platform, link }) => {
    const address = webAddressOf(link);
    if (!address) return [];
    const icon = getPlatformIconName(platform);
    // "Other" tells nobody who listens where the link leads.
    return [{ name: icon === 'networkIcon' ? address : platform, address, icon }];
  });
