import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { resetRoutesToHome } from '#/app/navigationRef';
import { useTranslation } from '#/i18n';
import { LeaveQuestion } from '#/ui/dialogue/LeaveQuestion';
import { useLeaveGuard } from '#/ui/dialogue/useLeaveGuard';
import { mainTheme } from '#/ui/theme';

import { KeyboardPasteDoneAccessoryBar } from '../pasteToolbar/KeyboardPasteDoneAccessoryBar';
import {
  getPasteDoneAccessoryPrimaryAction,
  usePasteDoneKeyboardToolbar,
} from '../pasteToolbar/usePasteDoneKeyboardToolbar';
import { ParagraphTextInput } from './ParagraphTextInput';
import { useScrollBasedHeaderShadow } from './useScrollBasedHeaderShadow';
import { MOST_CHARACTERS, useTextImport } from './useTextImport';

/** Makes a recipe of a pasted or typed text. */
export function ImportNote() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [text, setText] = useState('');
  const { handleImportPress, isSending } = useTextImport(text);
  const guard = useLeaveGuard(() => text.trim() !== '' && !isSending);

  async function importText() {
    // Whoever has gone elsewhere meanwhile stays there.
    if ((await handleImportPress()) && navigation.isFocused()) guard.pass(resetRoutesToHome);
  }

  const { scrollHandler } = useScrollBasedHeaderShadow();
  const toolbar = usePasteDoneKeyboardToolbar({ includeRevealAnimation: true });
  const primary = getPasteDoneAccessoryPrimaryAction({
    isTextInputFocused: toolbar.textInputFocus,
    doneLabel: t('ImportNote.done'),
    unfocusedLabel: t('ImportNote.import'),
    onUnfocusedAction: importText,
  });
  const placeholder = t('ImportNote.placeholder');

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        style={toolbar.keyboardContentAnimatedStyle}
      >
        <ParagraphTextInput
          {...toolbar.textInputFocusHandlers}
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          textLimit={MOST_CHARACTERS}
          value={text}
          onChangeText={setText}
        />
      </Animated.ScrollView>
      <KeyboardPasteDoneAccessoryBar
        transitionToolbarAnimation={toolbar.transitionToolbarAnimation}
        toolbarAnimatedStyle={toolbar.toolbarAnimatedStyle}
        pasteLabel={t('ImportNote.paste')}
        onPastePress={() => void toolbar.pasteClipboardInto(setText)}
        primaryActionLabel={primary.label}
        onPrimaryActionPress={primary.onPress}
      />
      <LeaveQuestion
        guard={guard}
        title={t('ImportNote.dialogueModal.title')}
        body={t('ImportNote.dialogueModal.body')}
        leave={t('ImportNote.dialogueModal.primaryButtonText')}
        stay={t('ImportNote.dialogueModal.secondaryButtonText')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
  content: { paddingTop: 10 },
});
