/*
 * Draws a card with a picture, two texts and two actions side by side: inviting friends and
 * sending a link. Texts and handlers come from the parent. The invite press goes straight through,
 * whereas a link press passes `pressLink`, which drops quick repeats.
 */
import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { smilingHeartsColored } from '#/assets/images';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Body4, Title4, Title5, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const LINK = 'Link';
const LINK_LOCK_MS = 2000;

type Props = {
  title: string;
  subtitle: string;
  shareCtaTitle: string;
  /**
   * Called without the press event, so a handler with optional parameters doesn't take the event
   * for one of them.
   */
  onSharePress: () => void;
  onLinkPress: () => void;
};

/** Stands at the end of a folder or list, and offers to invite friends or to send a link. */
export function ShareCard({ title, subtitle, shareCtaTitle, onSharePress, onLinkPress }: Props) {
  // A ref, because a new time needs no redraw and the next press must see it at once. Zero lies so
  // far back that the first press goes through.
  const lastLinkPress = useRef(0);

  function pressLink() {
    // With the last accepted press at 10,000, one at 11,999 is dropped and one at 12,000 goes
    // through. Dropped presses don't move the time, so steady tapping doesn't extend the lock.
    if (Date.now() - lastLinkPress.current < LINK_LOCK_MS) return;
    // Set before the handler runs, so the lock also holds when the handler throws.
    lastLinkPress.current = Date.now();
    onLinkPress();
  }

  return (
    <View style={styles.card}>
      <Image source={smilingHeartsColored} style={styles.picture} />
      <Title4 style={styles.title}>{title}</Title4>
      <Body4 style={styles.subtitle}>{subtitle}</Body4>
      <View style={styles.actions}>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => onSharePress()}
          style={styles.invite}
        >
          <Icon name="UserPlus" size={24} />
          <Title5 numberOfLines={1} style={styles.label}>
            {shareCtaTitle}
          </Title5>
        </TouchableOpacity>
        <ScaleButton containerStyle={styles.pill} onPress={pressLink}>
          <Icon name="ShareSmall" size={16} />
          <Title6>{LINK}</Title6>
        </ScaleButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    paddingTop: 24,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    boxShadow: '0px 4px 14px rgba(34, 34, 34, 0.06)',
  },
  picture: { alignSelf: 'center', width: 72, height: 72 },
  title: { marginTop: 12, paddingHorizontal: 18, textAlign: 'center' },
  subtitle: { marginTop: 4, paddingHorizontal: 18, textAlign: 'center', color: colors.neutral_7 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 20,
    paddingHorizontal: 18,
    borderTopWidth: 1,
    borderColor: colors.neutral_2,
  },
  invite: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, height: 64 },
  label: { flexShrink: 1 },
  pill: {
    flexDirection: 'row',
    gap: 6,
    height: 36,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: colors.neutral_2,
  },
});
