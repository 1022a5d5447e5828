import { type Ref, useContext, useState } from 'react';
import type { TextInput } from 'react-native';

import { useTranslation } from '#/i18n';
import { moveItem } from '#/ui/sorting/moveItem';
import { SortableList } from '#/ui/sorting/SortableList';

import { CardStackContext } from '../form/CardStackContext';
import { OpenFieldsContext } from '../form/typing';
import { DeleteButton } from './DeleteButton';
import { InlineInput } from './InlineInput';
import { LineRow } from './LineRow';
import { type Change, changed, type LineKind, without } from './lineKind';
import { useConfirmation } from './useConfirmation';

type Props<Row> = {
  kind: LineKind<Row>;
  rows: Row[];
  change: Change<Row[]>;
  /** Of the field that adds rows. */
  inputRef?: Ref<TextInput>;
  hasLastLine?: boolean;
};

/** Rows that are added at the end, edited in their place, deleted, and sorted by dragging. */
export function LineList<Row extends { id: string }>({
  kind,
  rows,
  change,
  inputRef,
  hasLastLine,
}: Props<Row>) {
  const { t } = useTranslation();
  const stack = useContext(CardStackContext);
  const fields = useContext(OpenFieldsContext);
  const { confirm, dialogue } = useConfirmation();
  // By id, not by place: other rows move and go while one is open.
  const [openId, setOpenId] = useState<string>();

  function renderRow(row: Row) {
    const text = kind.textOf(row);
    const remove = () =>
      confirm(kind.questionFor?.(row), () => change((now) => without(now, row.id)));
    const open = () => {
      fields.endEditing();
      setOpenId(row.id);
    };
    if (row.id !== openId) return <LineRow text={text} onEdit={open} onDelete={remove} />;
    return (
      <InlineInput
        text={text}
        label={t('Editor.Edit', { name: text })}
        isMultiline={kind.isMultiline}
        onCommit={(typed) => {
          change((now) => changed(now, row.id, (held) => kind.withText(held, typed)));
          setOpenId((id) => (id === row.id ? undefined : id));
        }}
      >
        <DeleteButton name={text} onPress={remove} />
      </InlineInput>
    );
  }

  return (
    <>
      <SortableList
        {...stack}
        data={rows}
        keyOf={({ id }) => id}
        renderItem={renderRow}
        onMove={(from, to) => change((now) => moveItem(now, from, to))}
      />
      <InlineInput
        ref={inputRef}
        label={kind.placeholder}
        isMultiline={kind.isMultiline}
        hasLine={hasLastLine}
        onCommit={(text) => change((now) => [...now, kind.create(text)])}
      />
      {dialogue}
    </>
  );
}
