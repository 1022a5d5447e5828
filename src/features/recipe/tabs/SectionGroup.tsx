import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StyledLine } from '#/ui/layout';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = { title: string; isDone?: boolean; children: ReactNode[] };

/** A section's title over its rows, with a line between any two. */
export const SectionGroup = ({ title, isDone = false, children }: Props) => (
  <View>
    <Title3 accessibilityRole="header" style={[styles.title, isDone && styles.done]}>
      {title}
    </Title3>
    {children.map((row, index) => (
      <Fragment key={index}>
        <StyledLine />
        {row}
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
  done: { color: mainTheme.colors.neutral_7 },
});
