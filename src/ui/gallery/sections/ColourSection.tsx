/*
 * Shows two colour palettes as grids of labelled swatches, both drawn by Swatches straight from
 * the theme objects, so a colour added to either appears without an edit here.
 */
import { StyleSheet, View } from 'react-native';

import { Body5 } from '#/ui/text';
import { colors, mainTheme } from '#/ui/theme';

import { Specimen } from '../Specimen';

/**
 * A palette may hold values that are no colour strings, hence unknown. For those the callback
 * returns false, which React draws as nothing.
 */
const Swatches = ({ palette }: { palette: Record<string, unknown> }) =>
  Object.entries(palette).map(
    ([name, colour]) =>
      typeof colour === 'string' && (
        <View key={name} style={styles.swatch}>
          <View style={[styles.colour, { backgroundColor: colour }]} />
          <Body5 numberOfLines={1}>{name}</Body5>
        </View>
      ),
  );

export const ColourSection = () => (
  <>
    <Specimen name="mainTheme.colors" use="The colours of the screens.">
      <Swatches palette={mainTheme.colors} />
    </Specimen>
    <Specimen name="colors" use="The static palette, whose primary_1 and shade_5 differ.">
      <Swatches palette={colors} />
    </Specimen>
  </>
);

const styles = StyleSheet.create({
  swatch: { width: 72 },
  colour: { height: 40, borderRadius: 6, borderWidth: 1, borderColor: colors.neutral_3 },
});
