/*
 * Shows a sheet with a summary card and two lists: the reasons for an import's outcome and the
 * next steps. The context picks the platform's badge and name, and getImportOutcomeSeeWhyCopy
 * turns it into the other texts. Visibility belongs to the caller, who learns of every way to
 * close through `onClose`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { SheetScrollView } from '#/ui/sheets/SheetScroll';
import { Body4, Subtitle4, Title4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { ImportOutcomeContext } from './importOutcomeContext';
import { getImportOutcomePlatformName, getImportOutcomeSeeWhyCopy } from './outcomeTexts';
import { PlatformBadge } from './PlatformBadge';

const { colors } = mainTheme;

const BULLET = '•';

/**
 * Without a context nothing is drawn, even if `isVisible` is true.
 */
type Props = { isVisible: boolean; context: ImportOutcomeContext | null; onClose: () => void };

/** Explains why an import didn't work and what to try next. */
export function ImportOutcomeSeeWhySheet({ isVisible, context, onClose }: Props) {
  const { t } = useTranslation();
  // Added to the 20 below the last card, so that the end of the list can scroll clear of the
  // system's bar: an inset of 34 makes 54.
  const { bottom } = useSafeAreaInsets();
  // Must stay below the hooks: React needs the same hooks in each render, and the context may go
  // from null to a value while this is mounted.
  if (!context) return null;
  const copy = getImportOutcomeSeeWhyCopy(t, context);
  return (
    <CommonBottomSheet
      isVisible={isVisible}
      onDismiss={onClose}
      onPressBackdrop={onClose}
      hasScrollableContent
      snapPoints={['68%']}
      header={<BottomSheetHeader title={copy.title} onPressLeft={onClose} />}
    >
      <SheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: 20 + bottom }]}
      >
        <View style={[styles.card, styles.summary]}>
          <PlatformBadge platform={context.platform} />
          <View style={styles.fill}>
            <Subtitle4 style={styles.platform}>
              {getImportOutcomePlatformName(t, context.platform)}
            </Subtitle4>
            <Title4>{copy.headline}</Title4>
          </View>
        </View>
        <List
          title={copy.reasonsTitle}
          items={copy.reasonsBullets}
          mark={<Body4>{BULLET}</Body4>}
        />
        <List
          title={copy.nextStepsTitle}
          items={copy.nextStepsBullets}
          mark={<Icon name="CheckCircle" size={14} color={colors.neutral_8} />}
        />
      </SheetScrollView>
    </CommonBottomSheet>
  );
}

/**
 * The text of an item is also its key, so the texts within one list have to differ. One `mark`
 * element is drawn again in front of each item.
 */
const List = ({ title, items, mark }: { title: string; items: string[]; mark: ReactNode }) => (
  <View style={styles.card}>
    <Title5>{title}</Title5>
    {items.map((item) => (
      <View key={item} style={styles.item}>
        <View style={styles.mark}>{mark}</View>
        <Body4 style={styles.fill}>{item}</Body4>
      </View>
    ))}
  </View>
);

/**
 * `fill` gives a text the width that the badge or the mark leaves, so long lines wrap inside the
 * card. `mark` is 14 wide like the check icon, which lets the texts of both lists begin at the
 * same distance from the edge.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingTop: 20, paddingHorizontal: 18 },
  card: { gap: 10, padding: 16, borderRadius: 16, backgroundColor: colors.shade_6 },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  platform: { color: '#5a6473' },
  item: { flexDirection: 'row', gap: 8 },
  // As high as a line of the text beside it.
  mark: { width: 14, height: 20, alignItems: 'center', justifyContent: 'center' },
});
