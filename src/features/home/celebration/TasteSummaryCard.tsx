/*
 * Draws a card with a person's photo, name and three counts above a line, and their taste scores
 * as bubbles below it. The counts come from useSavedCounts, while the scores are worked out from
 * the taste profile that the caller hands in. The caller also sets the pace: bubbles with a score
 * get 0 until isCounting turns true, and then get the score together with the animation flag and
 * countingMs.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserProfileDocument } from '#/core/profile/profileDocuments';
import {
  getTasteBubbleConfing,
  getTasteScore,
  TasteBubble,
  type TasteProfile,
} from '#/features/plates';
import { useTranslation } from '#/i18n';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { StyledLine, StyledVerticalLine } from '#/ui/layout';
import { FITTING_LABEL, FITTING_LINE, Subtitle5, Title2, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { useSavedCounts } from './useSavedCounts';

const { colors, shadows } = mainTheme;
/**
 * Worked out once when the module loads, so a change of theme at run time would not reach the
 * bubbles.
 */
const bubbles = getTasteBubbleConfing(mainTheme);
const WAIT = '…';
/**
 * The first three bubbles of the config make the upper row and whatever is left makes the lower
 * one, so reordering the config moves bubbles between the rows.
 */
const ROWS = [bubbles.slice(0, 3), bubbles.slice(3)];

type Props = {
  userId: string;
  tasteProfile: TasteProfile | null;
  profile: UserProfileDocument | null;
  /** The counts are read anew whenever the card shows. */
  isShown: boolean;
  /**
   * Turning true both hands the bubbles their scores and switches their animation on.
   */
  isCounting: boolean;
  countingMs: number;
};

/** A person in a few figures, and how they like their food. */
export function TasteSummaryCard({
  userId,
  tasteProfile,
  profile,
  isShown,
  isCounting,
  countingMs,
}: Props) {
  const { t } = useTranslation();
  // A null id stands for "read nothing", so a hidden card costs no count queries.
  const { counts, isLoading } = useSavedCounts(isShown ? userId : null);
  // While the profile is null all three are undefined, and the title is then filled with an empty
  // name.
  const { username, name, profile_photo } = profile ?? {};

  /** The scores wait at 0 for their time to rise. */
  const scoreOf = (key: (typeof bubbles)[number]['key']) => {
    // A null score passes through even before the rise, so a missing score is never turned into a
    // 0. A score of 70 gives 0 while isCounting is false and 70 once it is true.
    const score = getTasteScore(tasteProfile, key);
    return isCounting || score === null ? score : 0;
  };

  return (
    <View style={styles.card}>
      <View style={styles.person}>
        <ProfileRoundedImage profile={{ uid: userId, username, profile_photo }} size={80} />
        <View style={styles.facts}>
          <Title2 {...FITTING_LABEL}>
            {t('MyTasteProfile.Title', { name: username || name || '' })}
          </Title2>
          {isLoading ? (
            <Title4>{WAIT}</Title4>
          ) : (
            <View style={styles.counts}>
              {counts.map(([name, count], index) => (
                <Fragment key={name}>
                  {index > 0 && <StyledVerticalLine height={28} />}
                  <View style={styles.count}>
                    <Title4>{count}</Title4>
                    <Subtitle5 {...FITTING_LINE}>
                      {t(`Settings.ProfileCard.Stats.${name}`)}
                    </Subtitle5>
                  </View>
                </Fragment>
              ))}
            </View>
          )}
        </View>
      </View>
      <StyledLine />
      {ROWS.map((row) => (
        <View key={row[0]?.key} style={styles.bubbles}>
          {row.map(({ key, labelKey, textColor, backgroundColor, icon }) => (
            <TasteBubble
              key={key}
              {...{ textColor, backgroundColor, icon }}
              label={t(labelKey)}
              value={scoreOf(key)}
              isAnimated={isCounting}
              animationDuration={countingMs}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 18,
    padding: 20,
    borderRadius: 28,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  facts: { flex: 1, gap: 8 },
  counts: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  count: { flexShrink: 1, alignItems: 'center' },
  bubbles: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
