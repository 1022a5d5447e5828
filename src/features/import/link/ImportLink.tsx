/*
 * Draws the sheet for a pasted or typed link and keeps no state of its own: useImportLink holds
 * the text, its validation and the progress of the import. What is typed goes to the hook through
 * `change`, and comes back as `value`.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ValidationBottomSheetTextInput } from '#/ui/inputs/ValidationBottomSheetTextInput';
import { ActionBottomSheetFooter } from '#/ui/sheets/ActionBottomSheetFooter';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';

import { useImportLink } from './useImportLink';

/**
 * Appears once an import was asked for and no address was found in the text; the next change of
 * the text takes it away.
 */
const INVALID_MESSAGE = "This link doesn't look quite right";

/** Takes the link of a recipe page or a post and imports it. */
export function ImportLink() {
  const { t } = useTranslation();
  // Header, backdrop and dismissal share one `close`, which also empties the field and marks a
  // running import as belonging to an earlier opening. The button and the keyboard's go key share
  // one handler too, which ignores a second call while an import runs.
  const sheet = useImportLink();
  return (
    <CommonBottomSheet
      isVisible={sheet.isVisible}
      isDynamicKeyboard
      onDismiss={sheet.close}
      onPressBackdrop={sheet.close}
      header={
        <BottomSheetHeader title={t('Actions.Links.bottomSheet.title')} onPressLeft={sheet.close} />
      }
      footer={
        <ActionBottomSheetFooter
          leftButtonText={t('Actions.Links.bottomSheet.pasteButton')}
          leftButtonAction={sheet.paste}
          type="dynamic_async"
          rightButtonText={t('Actions.Links.bottomSheet.importButton')}
          rightButtonAction={sheet.handleGetRecipeFromLink}
          asyncButtonApiStatus={sheet.isImporting ? 'loading' : 'idle'}
        />
      }
    >
      <View style={styles.content}>
        <ValidationBottomSheetTextInput
          autoFocus
          title={t('Actions.Links.bottomSheet.subtitle')}
          autoCapitalize="none"
          autoCorrect={false}
          value={sheet.link}
          onChangeText={sheet.change}
          onClearPress={sheet.clear}
          onSubmitEditing={sheet.handleGetRecipeFromLink}
          validationState={sheet.validationState}
          errorMessage={sheet.validationState === 'invalid' ? INVALID_MESSAGE : ''}
        />
      </View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 24, paddingHorizontal: 18 } });
