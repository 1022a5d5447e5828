import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DragHandle } from '#/ui/sorting/DragHandle';
import { moveItem } from '#/ui/sorting/moveItem';
import { SortableList } from '#/ui/sorting/SortableList';
import { mainTheme } from '#/ui/theme';

import { Note } from '../Note';
import { Specimen } from '../Specimen';

const itself = (name: string) => name;

export function SortingSection() {
  const [rows, setRows] = useState(['Flour', 'Eggs', 'Milk']);
  const [tiles, setTiles] = useState(['Soup', 'Pie', 'Tart', 'Stew']);
  return (
    <>
      <Specimen name="SortableList, DragHandle" use="Rows that are sorted by their handles." isWide>
        <SortableList
          data={rows}
          keyOf={itself}
          onMove={(from, to) => setRows(moveItem(rows, from, to))}
          renderItem={(name) => (
            <View style={styles.row}>
              <Note text={name} />
              <DragHandle name={name} />
            </View>
          )}
        />
        <Note text={`Rows: ${rows.join(', ')}`} />
      </Specimen>
      <Specimen name="SortableList as a grid" use="Tiles that a long press lifts." isWide>
        <SortableList
          data={tiles}
          keyOf={itself}
          grip="item"
          columns={3}
          gap={8}
          onMove={(from, to) => setTiles(moveItem(tiles, from, to))}
          renderItem={(name) => (
            <View style={styles.tile}>
              <Note text={name} />
            </View>
          )}
        />
        <Note text={`Tiles: ${tiles.join(', ')}`} />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tile: {
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: mainTheme.colors.neutral_2,
  },
});
