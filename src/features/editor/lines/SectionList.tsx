import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { keepsFocus } from '#/platform/screen/keepsFocus';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { newId } from '../form/ids';
import type { Section } from '../form/sections';
import { LineList } from './LineList';
import { type Change, changed, type LineKind, type Question, without } from './lineKind';
import { lineStyles } from './lineStyles';
import { SectionHeader } from './SectionHeader';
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
  /** Of the field that adds rows to the first section. */
  inputRef?: Ref<TextInput>;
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
  const [addedId, setAddedId] = useState<string>();

  function add() {
    const id = newId('section');
    setAddedId(id);
    change((now) => [...now, { id, title: '', data: [] }]);
  }

  const remove = ({ id, data }: Section<Row>) =>
    confirm(data.length > 0 ? question : undefined, () => change((now) => without(now, id)));

  const edit = (id: string, fields: (section: Section<Row>) => Partial<Section<Row>>) =>
    change((now) => changed(now, id, (section) => ({ ...section, ...fields(section) })));

  return (
    <View style={lineStyles.sheet}>
      {sections.map((section, index) => (
        <View key={section.id}>
          <SectionHeader
            title={section.title}
            placeholder={titlePlaceholder}
            autoFocus={section.id === addedId}
            onRename={(title) => edit(section.id, () => ({ title }))}
            onDelete={index > 0 ? () => remove(section) : undefined}
          />
          <LineList
            kind={kind}
            rows={section.data}
            change={(editRows) => edit(section.id, ({ data }) => ({ data: editRows(data) }))}
            inputRef={index === 0 ? inputRef : undefined}
          />
        </View>
      ))}
      <View {...keepsFocus} style={styles.footer}>
        {!!error && (
          <Subtitle4 accessibilityRole="alert" style={styles.error}>
            {error}
          </Subtitle4>
        )}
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
