/*
 * Stacks its children and puts a line before each one except the first. Children.toArray leaves
 * out null, undefined and booleans, so a row dropped by a condition doesn't leave a stray line
 * behind.
 */
import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StyledLine } from '#/ui/layout';

/** Rows with a thin rule between them. */
export const RuledRows = ({ children }: { children: ReactNode }) => (
  <View style={styles.rows}>
    {Children.toArray(children).map((row, index) => (
      <Fragment key={index}>
        {index > 0 && <StyledLine />}
        {row}
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 12 } });
