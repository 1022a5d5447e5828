/*
 * Joins a section's title and its rows into one editable block. Both children report edits of
 * their own part, and the block wraps these into edits of the whole section before passing them
 * up. A single ref to the input of the list serves both the title's Return key and the owner's
 * `focus` handle.
 */
import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';

import type { Section } from '../form/sections';
import { LineList } from './LineList';
import type { Change, LineKind } from './lineKind';
import { SectionHeader } from './SectionHeader';

type Props<Row> = Pick<
  ComponentProps<typeof SectionHeader>,
  'placeholder' | 'autoFocus' | 'onDelete'
> & {
  /** Leads to the field that adds rows. */
  ref?: Ref<{ focus: () => void }>;
  kind: LineKind<Row>;
  section: Section<Row>;
  /**
   * Takes a function of the current section, not a finished one. Title and rows are each spread
   * over `now`, so an edit of one can't put back an old state of the other.
   */
  change: Change<Section<Row>>;
};

/** A title over its rows. Return leads from the title on to the next line. */
export function SectionBlock<Row extends { id: string }>({
  ref,
  kind,
  section,
  change,
  ...header
}: Props<Row>) {
  const input = useRef<TextInput>(null);
  const focus = () => input.current?.focus();
  // The owner gets `focus` alone, not the `TextInput` itself.
  useImperativeHandle(ref, () => ({ focus }));

  return (
    <>
      <SectionHeader
        {...header}
        title={section.title}
        onRename={(title) => change((now) => ({ ...now, title }))}
        onReturn={focus}
      />
      <LineList
        kind={kind}
        rows={section.data}
        change={(edit) => change((now) => ({ ...now, data: edit(now.data) }))}
        inputRef={input}
      />
    </>
  );
}
