import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslation } from '#/i18n';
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
  const [text, setText] = useState('');
  const handleImportPress = useTextImport(text);
  const { scrollHandler } = useScrollBasedHeaderShadow();
  const toolbar = usePasteDoneKeyboardToolbar({ includeRevealAnimation: true });
  const primary = getPasteDoneAccessoryPrimaryAction({
    isTextInputFocused: toolbar.textInputFocus,
    doneLabel: t('ImportNote.done'),
    unfocusedLabel: t('ImportNote.import'),
    onUnfocusedAction: handleImportPress,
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
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
  content: { paddingTop: 10 },
});
