import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { focusLayer, moveFocus } from '#/platform/screen/focus';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Subtitle4, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;
const SHOWN_MS = 3000;

/** Asks for a moment whether the running timer may go. */
export function ReplacePrompt({
  onReplace,
  onTimeout,
}: {
  onReplace: () => void;
  onTimeout: () => void;
}) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const question = t('RecipePreviewScreen.Timer.AlreadyRunning');
  useAnnouncement(question);
  const button = useRef<View>(null);
  const hide = useEffectEvent(onTimeout);
  useEffect(() => {
    // By keys or with a screen reader, nobody gets here in time.
    moveFocus(button.current);
    const timer = setTimeout(hide, SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View {...focusLayer} style={[styles.bar, { bottom: bottom + 16, width: width - 122 }]}>
      <Subtitle4 style={styles.text}>{question}</Subtitle4>
      <Pressable ref={button} accessibilityRole="button" hitSlop={8} onPress={onReplace}>
        <Title6 style={styles.replace}>{t('RecipePreviewScreen.Timer.Replace')}</Title6>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  text: { flex: 1 },
  replace: { color: colors.primary },
});
