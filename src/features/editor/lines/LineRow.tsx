import { Pressable, StyleSheet, View } from 'react-native';

import { keepsFocus } from '#/platform/screen/keepsFocus';
import { DragHandle } from '#/ui/sorting/DragHandle';
import { Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { DeleteButton } from './DeleteButton';
import { lineStyles } from './lineStyles';

type Props = { text: string; onEdit: () => void; onDelete: () => void };

export const LineRow = ({ text, onEdit, onDelete }: Props) => (
  <View style={lineStyles.line}>
    <DeleteButton name={text} onPress={onDelete} />
    <Pressable {...keepsFocus} accessibilityRole="button" onPress={onEdit} style={lineStyles.text}>
      <Subtitle3 style={styles.text}>{text}</Subtitle3>
    </Pressable>
    <View style={styles.handle}>
      <DragHandle name={text} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  text: { color: mainTheme.colors.shade_2 },
  // Its touch area reaches beyond its glyph, into the gap and the card's margin.
  handle: { marginHorizontal: -12 },
});
