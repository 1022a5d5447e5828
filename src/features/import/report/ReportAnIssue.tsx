/*
 * Lays out the form for reporting a problem with an imported recipe: a field for details, a row
 * that opens the reason picker, a character counter and a submit button. The contents of the
 * report live in useReport; the screen itself remembers only whether the picker is open. Once the
 * hook says that the report has arrived, a dialogue confirms it, and its button leads back to the
 * previous screen.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { RouteParams } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { Icon } from '#/ui/icon/Icon';
import { CharacterCounter } from '#/ui/inputs/CharacterCounter';
import { SafeAreaContainerView } from '#/ui/layout';
import { Body2, Subtitle3, TextInputBody2, Title2, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ReasonPicker } from './ReasonPicker';
import { MOST_CHARACTERS, useReport } from './useReport';

const { colors } = mainTheme;

/** Where someone tells what is missing or wrong in an imported recipe. */
export function ReportAnIssue() {
  // The params carry the recipe and, optionally, a reason that is filled in from the start.
  const { params } = useRoute<RouteProp<RouteParams, 'ReportAnIssue'>>();
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const report = useReport(params);
  const [isPicking, setIsPicking] = useState(false);
  // Serves both as the visible heading and as the field's name for screen readers, because the
  // heading isn't tied to the field by itself.
  const detailsLabel = t('ReportAnIssue.AddDetails');
  const reasonLabel = t('ReportAnIssue.IssueAbout');
  // Until a reason is chosen, the row shows the same words that head the picker. They are also
  // part of the row's accessible name, so a screen reader says what the row is about and what it
  // holds now.
  const reason = report.reasonText ?? t('ReportAnIssue.subtitle3');

  // Taps are handled while the keyboard is up, so the reason row reacts to the first tap instead
  // of only closing the keyboard. In the details field the return key ends the editing and adds no
  // new line, although the field is multiline. The submit button stands outside the scrolling part
  // and stays in view however long the form gets. Its colour and its disabled state both follow
  // isReady and have to change together.
  return (
    <SafeAreaContainerView hasPaddingBottom>
      <GoBackHeader title={t('ReportAnIssue.Header')} />
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Title2>{t('ReportAnIssue.title')}</Title2>
        <Subtitle3>{t('ReportAnIssue.subtitle')}</Subtitle3>
        <Title5 style={styles.label}>{detailsLabel}</Title5>
        <TextInputBody2
          accessibilityLabel={detailsLabel}
          placeholder={t('ReportAnIssue.subtitle2')}
          value={report.details}
          onChangeText={report.changeDetails}
          multiline
          numberOfLines={4}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          style={[styles.field, styles.details]}
        />
        <Title5 style={styles.label}>{reasonLabel}</Title5>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${reasonLabel} ${reason}`}
          onPress={() => setIsPicking(true)}
          style={[styles.field, styles.reason]}
        >
          <Body2 numberOfLines={1} style={styles.reasonText}>
            {reason}
          </Body2>
          <Icon name="ChevronDown" size={24} />
        </Pressable>
        <View style={styles.counter}>
          <CharacterCounter
            text={report.details}
            maxCharacter={MOST_CHARACTERS}
            characterText={` ${t('ReportAnIssue.CharacterLimit')}`}
          />
        </View>
      </KeyboardAwareScrollView>
      <View style={styles.footer}>
        <SolidButton
          type="big"
          text={t('ReportAnIssue.Submit')}
          disabled={!report.isReady}
          backgroundColor={report.isReady ? colors.shade_2 : colors.neutral_3}
          onPress={report.submit}
        />
      </View>
      <ReasonPicker
        isOpen={isPicking}
        onClose={() => setIsPicking(false)}
        selected={report.reason}
        onSelect={report.setReason}
      />
      <DialogueModal
        visible={report.isReported}
        title={t('ReportAnIssue.DialogueModal.title')}
        body={t('ReportAnIssue.DialogueModal.body')}
        primaryButtonText={t('ReportAnIssue.DialogueModal.primaryButtonText')}
        primaryButtonAction={() => {
          // The dialogue is visible as long as isReported is true, so it is taken down before the
          // screen is left.
          report.setIsReported(false);
          goBack();
        }}
      />
    </SafeAreaContainerView>
  );
}

/**
 * The details field and the reason row share the frame from field and then add their own layout.
 * In the row the text takes the free width, which pushes the arrow to the right edge, and a long
 * reason is cut to one line.
 */
const styles = StyleSheet.create({
  content: { gap: 8, paddingVertical: 24, paddingHorizontal: 18 },
  label: { marginTop: 16 },
  field: {
    paddingVertical: 14,
    paddingHorizontal: 13,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: colors.neutral_5,
  },
  details: { minHeight: 126, textAlignVertical: 'top' },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  reasonText: { flex: 1 },
  counter: { alignItems: 'flex-end' },
  footer: { paddingTop: 12, paddingHorizontal: 18 },
});
