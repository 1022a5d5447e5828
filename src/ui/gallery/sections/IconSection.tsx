/*
 * Draws a labelled tile for each name in the glyph and flag tables, then two icon buttons, one of
 * them disabled. The tiles come from the tables themselves, so a new glyph or flag shows up here
 * unasked.
 */
import { StyleSheet, View } from 'react-native';

import { flags } from '#/ui/icon/flags';
import { glyphs } from '#/ui/icon/glyphs';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { IconButton } from '#/ui/icon/IconButton';
import { Body5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { Specimen } from '../Specimen';

/**
 * Object.keys gives plain strings, hence the cast, which the compiler does not check. The names
 * also serve as React keys in one list, so a flag must not share its name with a glyph.
 */
const NAMES = [...Object.keys(glyphs), ...Object.keys(flags)] as IconName[];

export const IconSection = () => (
  <>
    <Specimen name="Icon" use="Every glyph by its name, and a flag for each language.">
      {NAMES.map((name) => (
        <View key={name} style={styles.icon}>
          <Icon name={name} size={24} />
          <Body5 numberOfLines={1} style={styles.name}>
            {name}
          </Body5>
        </View>
      ))}
    </Specimen>
    <Specimen name="IconButton" use="A glyph to tap, without a box of its own.">
      <IconButton name="Share" accessibilityLabel="Share" size={24} />
      <IconButton name="Close" accessibilityLabel="Close" size={24} disabled />
    </Specimen>
  </>
);

// Grey, so that white and pale glyphs show too.
const styles = StyleSheet.create({
  icon: {
    width: '47%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 8,
    backgroundColor: mainTheme.colors.neutral_2,
  },
  name: { flex: 1 },
});
