/*
 * Draws the sections one below the other, with an error and a button that adds a section at the
 * foot. Every edit goes up as a function of the current list: `changed` applies a block's edit to
 * the section with its id, `add` appends and `remove` filters. Deleting passes through
 * `useConfirmation`, whose dialogue has to be drawn here for the question to appear.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { newId } from '#/core/recipes/ids';
import { keepsFocus } from '#/platform/screen/keepsFocus';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import type { Section } from '../form/sections';
import { type Change, changed, type LineKind, type Question, without } from './lineKind';
import { lineStyles } from './lineStyles';
import { SectionBlock } from './SectionBlock';
import { TextPillButton } from './TextPillButton';
import { useConfirmation } from './useConfirmation';

type Props<Row> = {
  kind: LineKind<Row>;
  sections: Section<Row>[];
  change: Change<Section<Row>[]>;
  titlePlaceholder: string;
  /** Asked before a section that has rows is deleted. */
  question: Question;
  error?: string;
  /** Leads to the field that adds rows to the first section. */
  inputRef?: Ref<{ focus: () => void }>;
};

export function SectionList<Row extends { id: string }>({
  kind,
  sections,
  change,
  titlePlaceholder,
  question,
  error,
  inputRef,
}: Props<Row>) {
  const { confirm, dialogue } = useConfirmation();
  useAnnouncement(error);
  // Undefined until the button is pressed, so sections that were there from the start don't pull
  // the focus to themselves.
  const [addedId, setAddedId] = useState<string>();

  // The id is made before the edit because two places need the same one: the new section and
  // `addedId`. Both updates belong to one press, so the new title can mount with `autoFocus`
  // already true.
  function add() {
    const id = newId('section');
    setAddedId(id);
    change((now) => [...now, { id, title: '', data: [] }]);
  }

  // Whether to ask is decided by the rows at the moment of the press: two rows bring up the
  // question, none deletes at once. The deletion itself filters the list as it is when the answer
  // comes. The first section gets no `onDelete`, so this can't empty the list.
  const remove = ({ id, data }: Section<Row>) =>
    confirm(data.length > 0 ? question : undefined, () => change((now) => without(now, id)));

  return (
    <View style={lineStyles.sheet}>
      {sections.map((section, index) => (
        <SectionBlock
          key={section.id}
          ref={index === 0 ? inputRef : undefined}
          kind={kind}
          section={section}
          change={(edit) => change((now) => changed(now, section.id, edit))}
          placeholder={titlePlaceholder}
          autoFocus={section.id === addedId}
          onDelete={index > 0 ? () => remove(section) : undefined}
        />
      ))}
      <View {...keepsFocus} style={styles.footer}>
        {!!error && <Subtitle4 style={styles.error}>{error}</Subtitle4>}
        <TextPillButton text="Section" iconName="PlusCircleFill" onClick={add} />
      </View>
      {dialogue}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignSelf: 'flex-start', alignItems: 'flex-start', gap: 12, paddingTop: 12 },
  error: { color: mainTheme.colors.error_2 },
});
