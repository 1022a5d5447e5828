/*
 * Lays a page out as a column: a header row, an optional title and subtitle, and a body that takes
 * the height left over. It keeps no state. The page indices go straight on to `ProgressBar`, and
 * the insets pad the outer view, so what a page puts at the end of its body stays clear of the
 * lower edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { customBackButtonSize } from '#/ui/headers/CustomBackButton';
import { StyledPadding } from '#/ui/layout';
import { Display5, Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { PageBackButton } from './PageBackButton';
import { ProgressBar } from './ProgressBar';
import { usePageInsets } from './usePageInsets';

const { colors, gradients } = mainTheme;

type Props = {
  /**
   * Counts from zero. The bar adds one, so index 1 of 4 pages fills half of it.
   */
  currentPageIndex: number;
  /**
   * The page the bar slides on from. Left out, it is 0, so the bar starts at the first page's
   * share and not empty.
   */
  previousPageIndex?: number;
  pagesCount: number;
  title?: string;
  subtitle?: string;
  isGradientProgressBar?: boolean;
  /**
   * Hides the bar only. `headerRightContent` is looked at first and shows whatever this says.
   */
  isProgressBarVisible?: boolean;
  /** Stands in the bar's place. */
  headerRightContent?: ReactNode;
  /**
   * Its presence decides whether there is a back button at all. Without it, an empty view as high
   * as the button keeps the row from shrinking to the thin bar.
   */
  onBackPress?: () => void;
  children?: ReactNode;
};

/** The frame of a first-run page: the way back, the progress, a title, and the page below. */
export function BasePage({
  currentPageIndex,
  previousPageIndex = 0,
  pagesCount,
  title,
  subtitle,
  isGradientProgressBar = false,
  isProgressBarVisible = true,
  headerRightContent,
  onBackPress,
  children,
}: Props) {
  const insets = usePageInsets();
  return (
    <View style={[styles.page, insets]}>
      <View style={styles.header}>
        <View style={[styles.row, onBackPress && styles.rowWithButton]}>
          {onBackPress ? (
            <>
              <PageBackButton onPress={onBackPress} />
              <StyledPadding width={20} />
            </>
          ) : (
            <View style={styles.noButton} />
          )}
          {headerRightContent ? (
            <View style={styles.ownHeader}>{headerRightContent}</View>
          ) : (
            isProgressBarVisible && (
              <ProgressBar
                currentStepIndex={currentPageIndex}
                initialStepIndex={previousPageIndex}
                stepsCount={pagesCount}
                progressGradientColors={isGradientProgressBar ? gradients.primary : undefined}
              />
            )
          )}
        </View>
        {title && (
          <>
            <StyledPadding height={13} />
            <Display5 accessibilityRole="header">{title}</Display5>
          </>
        )}
        {subtitle && (
          <>
            <StyledPadding height={12} />
            <Subtitle3>{subtitle}</Subtitle3>
          </>
        )}
      </View>
      <StyledPadding height={12} />
      <View style={styles.body}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', backgroundColor: colors.background },
  header: { paddingTop: 20, paddingHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center' },
  rowWithButton: { paddingBottom: 12 },
  noButton: { height: customBackButtonSize },
  ownHeader: { flex: 1, alignSelf: 'stretch' },
  body: { flex: 1 },
});
