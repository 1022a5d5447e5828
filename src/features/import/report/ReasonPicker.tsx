/*
 * Shows the reasons for a report as a group of radio buttons in a bottom sheet. It holds no choice
 * of its own: the selected reason comes in from the parent and a press hands the new one back. The
 * sheet then asks to be closed a moment later.
 */
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { pressedByKey } from '#/platform/screen/pressKey';
import { TextButton } from '#/ui/buttons/TextButton';
import { Icon } from '#/ui/icon/Icon';
import { StyledLine } from '#/ui/layout';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { Body2, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { REPORT_ISSUE_REASONS, type ReportIssueReason } from './reportReasons';

/** Long enough to see what was chosen. */
const CLOSE_DELAY_MS = 100;

type Props = {
  isOpen: boolean;
  /**
   * Called by the cancel button, the backdrop, the sheet's dismissal and every choice, so it must
   * bear being called more than once for one closing.
   */
  onClose: () => void;
  /**
   * While undefined, no option is marked.
   */
  selected: ReportIssueReason | undefined;
  onSelect: (reason: ReportIssueReason) => void;
};

export function ReasonPicker({ isOpen, onClose, selected, onSelect }: Props) {
  const { t } = useTranslation();
  // The choice is reported at once and the closing waits, so that the parent can render the new
  // mark while the sheet is still up. Without the wait the sheet would begin to close before the
  // mark is seen. A press on the option already selected goes the same way.
  const choose = (reason: ReportIssueReason) => {
    onSelect(reason);
    setTimeout(onClose, CLOSE_DELAY_MS);
  };
  // Each option can be chosen by touch or with the space key, and both lead to choose. A line goes
  // before every option but the first, so none hangs above or below the list.
  return (
    <CommonBottomSheet isVisible={isOpen} onDismiss={onClose} onPressBackdrop={onClose}>
      <View style={styles.header}>
        <View style={styles.cancel}>
          <TextButton title={t('ReportAnIssue.Cancel')} onPress={onClose} />
        </View>
        <Title4 accessibilityRole="header">{t('ReportAnIssue.subtitle3')}</Title4>
      </View>
      <View role="radiogroup" style={styles.options}>
        {REPORT_ISSUE_REASONS.map(({ reason, label }, index) => (
          <Fragment key={reason}>
            {index > 0 && <StyledLine />}
            <Pressable
              role="radio"
              aria-checked={reason === selected}
              onPress={() => choose(reason)}
              {...pressedByKey(' ', () => choose(reason))}
              style={styles.option}
            >
              <Body2 style={styles.label}>{t(label)}</Body2>
              {reason === selected ? (
                <Icon name="CheckInCircle" size={SIZE} />
              ) : (
                <View style={styles.circle} />
              )}
            </Pressable>
          </Fragment>
        ))}
      </View>
    </CommonBottomSheet>
  );
}

/**
 * Shared by the check mark and the empty circle, so a row keeps its layout when its mark changes.
 * It has to stand above styles, which reads it as soon as the module loads; the component reads it
 * only when it renders.
 */
const SIZE = 28;

const styles = StyleSheet.create({
  header: { minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  cancel: { position: 'absolute', left: 18 },
  options: { paddingTop: 12, paddingHorizontal: 18 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  label: { flex: 1 },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_4,
  },
});
