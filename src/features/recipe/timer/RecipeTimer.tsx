import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { useIconLabel } from '#/ui/icon/useIconLabel';
import { Display5, FITTING_LINE, Title2, Title4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { type Countdown, formatTime, ringProgress } from './countdown';
import { TimerRing } from './TimerRing';

const { colors, shadows } = mainTheme;

type Props = {
  /** The button that starts and stops it. */
  playRef: Ref<View>;
  stepNumber: number;
  countdown: Countdown;
  onPlayPress: () => void;
  onAddMinutes: (minutes: number) => void;
  onClose: () => void;
};

/** The card of a running step: what is left, and the buttons to change it. */
export function RecipeTimer({
  playRef,
  stepNumber,
  countdown,
  onPlayPress,
  onAddMinutes,
  onClose,
}: Props) {
  const { t } = useTranslation();
  const { remaining, isFinished, deadline } = countdown;
  // Hours leave less room beside the ring.
  const Time = remaining >= 3600 ? Title2 : Display5;
  const label = `${t('RecipeDirectionsCard.step')} ${stepNumber}`;
  return (
    <View
      role="group"
      aria-label={t('Common.Controls.StepTimer', { number: stepNumber })}
      style={styles.card}
    >
      <Title4>{t('Common.Labelled', { label })}</Title4>
      <View accessibilityRole="timer" style={styles.strip}>
        <Time
          {...FITTING_LINE}
          style={[styles.time, isFinished ? styles.finished : styles.counting]}
        >
          {formatTime(remaining)}
        </Time>
        {isFinished ? (
          <Icon name="CheckCircle" size={32} color={colors.primary_2} fill={colors.primary_2} />
        ) : (
          <TimerRing progress={ringProgress(countdown)} />
        )}
      </View>
      <View style={styles.buttons}>
        <IconControl
          ref={playRef}
          name={deadline === undefined ? 'PlayFill' : 'PauseFill'}
          disabled={isFinished}
          onPress={onPlayPress}
        />
        <View style={styles.adjust}>
          {([1, -1] as const).map((minutes) => (
            <Control
              key={minutes}
              label={t(`Common.Controls.${minutes > 0 ? 'MinuteMore' : 'MinuteLess'}`)}
              onPress={() => onAddMinutes(minutes)}
            >
              <Title5 aria-hidden>{minutes > 0 ? '+1' : '-1'}</Title5>
            </Control>
          ))}
        </View>
        <IconControl name="Close" onPress={onClose} />
      </View>
    </View>
  );
}

type Press = { ref?: Ref<View>; onPress: () => void; disabled?: boolean };
type ControlProps = Press & { label: string; children: ReactNode };

const Control = ({ label, children, ...press }: ControlProps) => (
  <ScaleButton accessibilityLabel={label} hitSlop={4} {...press}>
    <View style={[styles.control, press.disabled && styles.disabled]}>{children}</View>
  </ScaleButton>
);

type IconControlProps = Press & { name: IconName };

const IconControl = ({ name, ...control }: IconControlProps) => (
  <Control label={useIconLabel(name)} {...control}>
    <Icon name={name} size={24} color={colors.primary_1} fill={colors.primary_1} />
  </Control>
);

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 14,
    borderRadius: 26,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: colors.neutral_1,
  },
  // As high with hours as without: the card must not jump when the last one is over.
  time: { flexShrink: 1, lineHeight: 40 },
  counting: { color: colors.primary_1, fontVariant: ['tabular-nums'] },
  finished: { color: colors.primary_2, fontVariant: ['tabular-nums'] },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  adjust: { flexDirection: 'row', gap: 8 },
  control: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.neutral_1,
  },
  disabled: { opacity: 0.4 },
});
