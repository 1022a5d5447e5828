/*
 * Draws a round badge for the source of an import: the platform picks an icon and a background
 * from one table, and the icon is centred on that background. The table has to name each platform,
 * or it doesn't compile, so the lookup needs no fallback.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

import type { ImportOutcomePlatform } from './importSource';

/**
 * Shared by web, scan, notes and unknown, which have no brand colour.
 */
const GREY = '#5A6473';

const BADGES: Record<ImportOutcomePlatform, { icon: IconName; background: string }> = {
  instagram: { icon: 'InstagramIcon', background: '#FCE7F2' },
  tiktok: { icon: 'TiktokIcon', background: '#111111' },
  youtube: { icon: 'YoutubeIcon', background: '#FF0033' },
  facebook: { icon: 'FacebookIcon', background: '#1877F2' },
  pinterest: { icon: 'PinterestIcon', background: '#E60023' },
  web: { icon: 'Link', background: GREY },
  scan: { icon: 'ImageIcon', background: GREY },
  notes: { icon: 'Notes', background: GREY },
  unknown: { icon: 'Link', background: GREY },
};

export function PlatformBadge({ platform }: { platform: ImportOutcomePlatform }) {
  const { icon, background } = BADGES[platform];
  // Instagram's logo has colours of its own.
  const colour = platform === 'instagram' ? undefined : mainTheme.colors.neutral_1;
  return (
    <View style={[styles.badge, { backgroundColor: background }]}>
      <Icon name={icon} size={18} color={colour} fill={colour} />
    </View>
  );
}

/**
 * The radius is half the side, 15 of 30, which makes the box a circle. Change them together.
 */
const styles = StyleSheet.create({
  badge: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
  },
});
