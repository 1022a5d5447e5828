import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { type ErrorModalState, setError, setErrorModalVisible } from '#/core/store/errorModalSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { coverPage } from '#/platform/screen/backButton';
import { TopLayer } from '#/platform/screen/TopLayer';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { DialogueButton } from '#/ui/dialogue/DialogueButton';
import { Body3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const noActions = { onClose: undefined, onPrimaryAction: undefined, onSecondaryAction: undefined };

/** Tells the person what failed, over every screen. */
export function GlobalErrorModal() {
  const error = useAppSelector((state) => state.error);
  return error.visible ? <ErrorCard {...error} /> : null;
}

function ErrorCard({ texts, ...actions }: ErrorModalState) {
  const { title, body, primaryButtonText, secondaryButtonText, startsAtSecondary } = texts;
  const dispatch = useAppDispatch();
  // The title is heard when the layer opens.
  useAnnouncement(body);

  /** Runs the chosen action after the store has forgotten all three. */
  const close = (way: keyof typeof noActions) => {
    dispatch(setErrorModalVisible(false));
    dispatch(setError(noActions));
    actions[way]?.();
  };

  // The layer has its own back action; one Escape must not close what lies below as well.
  useEffect(() => coverPage(() => true), []);

  return (
    <TopLayer label={title} onBack={() => close('onClose')}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => close('onClose')}
        style={styles.dim}
      >
        <View accessibilityViewIsModal style={styles.card}>
          <Title2 accessibilityRole="header" style={styles.text}>
            {title}
          </Title2>
          {!!body && <Body3 style={styles.text}>{body}</Body3>}
          <View style={styles.buttons}>
            {!!primaryButtonText && (
              <DialogueButton
                type="primary"
                text={primaryButtonText}
                onPress={() => close('onPrimaryAction')}
              />
            )}
            {!!secondaryButtonText && (
              <DialogueButton
                type="secondary"
                text={secondaryButtonText}
                isStart={startsAtSecondary}
                onPress={() => close('onSecondaryAction')}
              />
            )}
          </View>
        </View>
      </Pressable>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  dim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 18,
    backgroundColor: colors.shade_4,
  },
  card: {
    width: '100%',
    maxWidth: 600,
    gap: 12,
    padding: 32,
    borderRadius: 26,
    backgroundColor: colors.shade_1,
  },
  text: { textAlign: 'center' },
  buttons: { marginTop: 12, gap: 16 },
});
