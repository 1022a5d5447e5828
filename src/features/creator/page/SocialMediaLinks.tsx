import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { SocialLink } from '#/core/creators/records';
import { openUrl } from '#/platform/device/links';
import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

import { shownSocialLinks } from './socialLinks';

const { colors } = mainTheme;
const SIZE = 28;
const IN_A_ROW = 6;

type Props = { links?: SocialLink[]; color?: string };

/** The creator's places elsewhere, with a line between two of them. */
export function SocialMediaLinks({ links, color = colors.primary }: Props) {
  const shown = shownSocialLinks(links);
  if (!shown.length) return null;
  return (
    <View style={styles.row}>
      {shown.map(({ name, address, icon }, place) => (
        <View key={`${place} ${address}`} style={styles.link}>
          <TouchableOpacity
            accessibilityRole="link"
            accessibilityLabel={name}
            activeOpacity={0.7}
            hitSlop={8}
            onPress={() => openUrl(address)}
          >
            <Icon name={icon} size={SIZE} color={color} fill={color} />
          </TouchableOpacity>
          {place < shown.length - 1 && place !== IN_A_ROW - 1 && <View style={styles.line} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 16,
    paddingTop: 6,
    paddingHorizontal: 18,
    backgroundColor: colors.shade_1,
  },
  link: { flexDirection: 'row', gap: 16 },
  line: { width: 1, height: SIZE, backgroundColor: colors.neutral_3 },
});
