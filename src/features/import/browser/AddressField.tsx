import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { keepsFocus } from '#/platform/screen/keepsFocus';
import { IconButton } from '#/ui/icon/IconButton';
import { TextInputSubtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const ADDRESS = 'URL';

type Props = { url: string; isReadOnly: boolean; onSubmit: (text: string) => void };

/** Shows where the browser is, and takes an address or a search. */
export function AddressField({ url, isReadOnly, onSubmit }: Props) {
  const { t } = useTranslation();
  /** What is being typed. */
  const [draft, setDraft] = useState<string | null>(null);

  function finish() {
    setDraft(null);
    if (draft !== null) onSubmit(draft);
  }
  return (
    <View style={styles.field}>
      <TextInputSubtitle3
        accessibilityLabel={ADDRESS}
        keyboardType="url"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        editable={!isReadOnly}
        selectTextOnFocus={!isReadOnly}
        value={draft ?? url}
        onFocus={() => setDraft(url)}
        onChangeText={setDraft}
        // The go key takes the focus away as well.
        onBlur={finish}
        style={styles.input}
      />
      {Boolean(draft) && !isReadOnly && (
        <View {...keepsFocus}>
          <IconButton
            name="Close"
            accessibilityLabel={t('Actions.Clear')}
            size={16}
            onPress={() => setDraft('')}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: mainTheme.colors.neutral_1,
  },
  input: { flex: 1, minWidth: 0 },
});
