import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useTranslation } from '#/i18n';
import { fadingOut } from '#/platform/screen/fadingOut';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle3, TextInputSubtitle3, useTextScale } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useSearchDelay } from './useSearchDelay';

const { colors } = mainTheme;

const SQUARE_LETTERS = /[\u3040-\u9FFF]/;

/** What the field gives up for the "Cancel" label and its margin: more for longer words than the English one. */
const roomFor = (label: string, textScale: number) =>
  Math.max(65, 9 + Math.ceil(label.length * textScale * (SQUARE_LETTERS.test(label) ? 17 : 9.3)));

export type SearchInputHandle = { clear: () => void; focus: () => void };

type Props = {
  ref?: Ref<SearchInputHandle>;
  /** Makes room for "Cancel". */
  focused: boolean;
  placeholder: string;
  isClearButtonVisible?: boolean;
  onFocus?: () => void;
  /** Turns `focused` off. */
  onCancelPress?: () => void;
  /** Gets the text when typing has paused. */
  onSearch: (text: string) => void;
};

/** The search field of a screen that shows its results below. It holds its own text. */
export function AnimatedSearchInput({
  ref,
  focused,
  placeholder,
  isClearButtonVisible = false,
  onFocus,
  onCancelPress,
  onSearch,
}: Props) {
  const { t } = useTranslation();
  const cancelLabel = t('SearchPlaceholder.cancel');
  const cancelRoom = roomFor(cancelLabel, useTextScale());
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  useSearchDelay(text, onSearch);

  const focus = useSharedValue(focused ? 1 : 0);
  useEffect(() => focus.set(withTiming(focused ? 1 : 0, { duration: 200 })), [focus, focused]);
  const shrinking = useAnimatedStyle(() => ({ marginRight: cancelRoom * focus.get() }));
  const arriving = useAnimatedStyle(() => ({
    // Out of view it would still widen the page and take the keyboard's focus.
    display: focus.get() === 0 ? 'none' : 'flex',
    transform: [{ translateX: 18 - (cancelRoom + 6) * focus.get() }],
  }));

  function clear() {
    setText('');
    onSearch('');
  }
  useImperativeHandle(ref, () => ({ clear, focus: () => input.current?.focus() }));

  function cancel() {
    setText('');
    input.current?.blur();
    focus.set(withTiming(0, { duration: 200 }));
    onCancelPress?.();
  }

  return (
    <View style={styles.row}>
      <Animated.View style={[styles.field, shrinking]}>
        <TextInputSubtitle3
          ref={input}
          accessibilityLabel={placeholder}
          allowFontScaling={false}
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus={focused}
          placeholder={focused ? undefined : placeholder}
          placeholderTextColor={colors.neutral_7}
          selectionColor={colors.neutral_6}
          value={text}
          onChangeText={setText}
          onFocus={onFocus}
          style={[styles.input, { paddingRight: isClearButtonVisible ? 46 : 20 }]}
        />
        <View style={[styles.glyph, { left: 18, pointerEvents: 'none' }]}>
          <Icon name="SearchGrey" size={24} fill="transparent" />
        </View>
        {isClearButtonVisible && text !== '' && (
          <Animated.View
            entering={FadeIn}
            exiting={fadingOut()}
            style={[styles.glyph, { right: 18 }]}
          >
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('HomeSearch.ClearSearch')}
              hitSlop={12}
              onPress={clear}
            >
              <Icon name="CloseGrey" size={24} fill="transparent" />
            </Pressable>
          </Animated.View>
        )}
      </Animated.View>
      <Animated.View style={[styles.cancel, { width: cancelRoom + 2 }, arriving]}>
        <Pressable accessibilityRole="button" hitSlop={8} onPress={cancel}>
          <Subtitle3 numberOfLines={1} adjustsFontSizeToFit>
            {cancelLabel}
          </Subtitle3>
        </Pressable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  input: {
    height: 48,
    paddingVertical: 12,
    paddingLeft: 52,
    borderRadius: 27,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    boxShadow: '0px 4px 9px rgba(34, 34, 34, 0.05)',
  },
  glyph: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  cancel: {
    position: 'absolute',
    left: '100%',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
  },
});
