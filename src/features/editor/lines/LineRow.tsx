import { Pressable, StyleSheet, View } from 'react-native';

import { keepsFocus } from '#/platform/screen/keepsFocus';
import { DragHandle } from '#/ui/sorting/DragHandle';
import { Subtitle3 } from '#/ui/text';

import { DeleteButton } from './DeleteButton';
import { lineStyles } from './lineStyles';

type Props = { text: string; onEdit: () => void; onDelete: () => void };

export const LineRow = ({ text, onEdit, onDelete }: Props) => (
  <View style={lineStyles.line}>
    <DeleteButton name={text} onPress={onDelete} />
    <Pressable {...keepsFocus} accessibilityRole="button" onPress={onEdit} style={lineStyles.text}>
      <Subtitle3>{text}</Subtitle3>
    </Pressable>
    <View style={styles.handle}>
      <DragHandle name={text} />
    </View>
  </View>
);

// The handle's touch area reaches beyond its glyph, into the gap and the card's margin.
const styles = StyleSheet.create({ handle: { marginHorizontal: -12 } });
