import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { IconButton } from '#/ui/icon/IconButton';
import { rWidth } from '#/ui/layout';
import { getFontStyleFromDesignKey, StyledText, TextInputBody2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** The same in every language, unlike the label of `AnimatedSearchInput`. */
const CANCEL = 'Cancel';

type Props = {
  textInput: string;
  setTextInput: (text: string) => void;
  placeholder: string;
  isCancelButton?: boolean;
  cancelPress?: () => void;
  autoFocus?: boolean;
  /** A cross at the field's end empties it. */
  isClearable?: boolean;
};

/** A search field whose text its owner holds. */
export function SearchInput({
  textInput,
  setTextInput,
  placeholder,
  isCancelButton = false,
  cancelPress,
  autoFocus = true,
  isClearable = false,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.row, !isCancelButton && styles.fill]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={Keyboard.dismiss}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.fill}>
        <TextInputBody2
          accessibilityLabel={placeholder}
          autoCorrect={false}
          autoFocus={autoFocus}
          placeholder={placeholder}
          selectionColor={colors.neutral_7}
          value={textInput}
          onChangeText={setTextInput}
          style={[styles.input, isClearable && styles.beforeCross]}
        />
        <View style={styles.glyph}>
          <Icon name="SearchGrey" size={24} fill="transparent" />
        </View>
        {isClearable && textInput !== '' && (
          <IconButton
            name="CloseGrey"
            size={20}
            accessibilityLabel={t('HomeSearch.ClearSearch')}
            style={styles.cross}
            onPress={() => setTextInput('')}
          />
        )}
      </View>
      {isCancelButton && (
        <Pressable accessibilityRole="button" hitSlop={8} onPress={cancelPress}>
          <StyledText.Subtitle_3 color={colors.neutral_7}>{CANCEL}</StyledText.Subtitle_3>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rWidth(12) },
  fill: { flex: 1 },
  input: {
    ...getFontStyleFromDesignKey('Subtitle_3'),
    height: 45,
    paddingLeft: rWidth(57),
    paddingRight: rWidth(20),
    borderRadius: 27,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    boxShadow: '0px 4px 9px rgba(34, 34, 34, 0.05)',
  },
  beforeCross: { paddingRight: 48 },
  cross: { position: 'absolute', right: 16, top: 0, bottom: 0, justifyContent: 'center' },
  glyph: {
    position: 'absolute',
    left: 18,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
