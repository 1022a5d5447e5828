/*
 * Puts a blurred and tinted layer over the screen in a modal and shows the assistant's content on
 * top. The mode selects the label and the look; going back and tapping the veil call the same
 * onClose.
 */
import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTranslation } from '#/i18n';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';

/**
 * The keys are also the modes the component accepts, so a new mode needs an entry here.
 */
const LOOKS = {
  CARDS: {
    name: 'AskKiroCardContainer.title',
    blur: 8,
    tint: ['rgba(255, 255, 255, 0.2)', 'rgba(255, 80, 89, 0.7)'],
  },
  CONVERT: {
    name: 'AskKiroCardContainer.ScaleAndConvert.title',
    blur: 10,
    tint: ['rgba(255, 255, 255, 0.18)', 'rgba(255, 80, 89, 0.42)'],
  },
} as const;

type Props = { mode: keyof typeof LOOKS; onClose: () => void; children: ReactNode };

/** Veils the recipe behind the assistant; a tap on the veil closes it. */
export function AssistantWindow({ mode, onClose, children }: Props) {
  const { t } = useTranslation();
  const { name, blur, tint } = LOOKS[mode];
  // The order is the stacking: the children come last and get a touch first, and what they let
  // through reaches the Pressable.
  return (
    <ModalLayer label={t(name)} isLikeScreen animationType="none" onBack={onClose}>
      <BlurView tint="light" intensity={blur} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={tint} style={StyleSheet.absoluteFill} />
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </ModalLayer>
  );
}
