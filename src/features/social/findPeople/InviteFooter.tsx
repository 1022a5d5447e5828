/*
 * Draws a line of text and a share button in a bar pinned to the bottom edge of its parent. Being
 * placed absolutely, it takes no room in the layout, so whatever scrolls beneath must leave space
 * at its own end.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/** Stays at the foot of the screen, over the lists. */
export function InviteFooter({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  // The inset is added to the bar's own padding of 16, which lifts the button above the system's
  // bottom area: an inset of 34 gives 50.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 16 }]}>
      <Title6 style={styles.line}>{t('Friends.InviteButton')}</Title6>
      <FullWidthSolidButton
        type="primary"
        borderRadius={28}
        hasBorder={false}
        iconName="Share"
        iconSize={22}
        iconGap={10}
        text={t('Friends.InviteRowButton')}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    insetInline: 0,
    bottom: 0,
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 18,
    borderTopWidth: 1,
    borderColor: mainTheme.colors.neutral_3,
    backgroundColor: mainTheme.colors.shade_1,
  },
  line: { textAlign: 'center' },
});
