/*
 * Reuses the common row with a plus sign in place of the picture, so texts, press and more button
 * work as in the rows around it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { colors } from '#/ui/theme';

import { BaseItem } from './BaseItem';
import { ROW_PICTURE_SIDE } from './RowPicture';

/**
 * The left side is fixed here, and nothing can be put at the end of the row.
 */
type Props = Omit<ComponentProps<typeof BaseItem>, 'leftItem' | 'children'>;

/** A row among recipes that leads to one more. */
export const RecipeListItemAddNew = (row: Props) => (
  <BaseItem
    {...row}
    leftItem={
      <View style={styles.plus}>
        <Icon name="BigPlus" size={32} />
      </View>
    }
  />
);

/**
 * The side is that of a row's picture, which keeps the titles of neighbouring rows in line.
 */
const styles = StyleSheet.create({
  plus: {
    width: ROW_PICTURE_SIDE,
    height: ROW_PICTURE_SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.neutral_2,
  },
});
