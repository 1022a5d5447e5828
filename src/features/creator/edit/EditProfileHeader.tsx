import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { IconButton } from '#/ui/icon/IconButton';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title3 } from '#/ui/text';

const SAVE = 'Save';

type Props = { title: string; isSaving: boolean; onSave: () => void };

export function EditProfileHeader({ title, isSaving, onSave }: Props) {
  const { goBack } = useNavigation();
  return (
    <View style={styles.row}>
      <IconButton name="BackArrow" size={24} onPress={goBack} />
      <Title3 accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Title3>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={SAVE}
        aria-busy={isSaving}
        disabled={isSaving}
        hitSlop={10}
        onPress={onSave}
        style={styles.save}
      >
        {isSaving ? <LoadingDots loading dotSize={8} /> : <Title3>{SAVE}</Title3>}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 18,
  },
  title: { flex: 1, textAlign: 'center' },
  save: { minWidth: 48, alignItems: 'center' },
});
