import { Pressable, StyleSheet, View } from 'react-native';
import { useAppSearchUsers } from '#/core/search/useAppSearch';
import { useAuth } from '#/features/accounts';
import { Body3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const MOST_HINTS = 3;

type Props = { typed: string; onChoose: (uid: string) => void };

/** Users who may be meant by what is typed. */
export function SearchHints({ typed, onChoose }: Props) {
  const query = typed.trim();
  const { user } = useAuth();
  const { hits } = useAppSearchUsers(query, {
    // While the session starts, the rights are the other person's already.
    enabled: user !== null && query.length > 1,
    limit: 5,
    debounceMs: 250,
  });
  return (
    <View>
      {hits.slice(0, MOST_HINTS).map(({ uid, email, username, display_name }) => (
        <Pressable
          key={uid}
          accessibilityRole="button"
          onPress={() => onChoose(uid)}
          style={styles.hint}
        >
          <Body3 numberOfLines={1}>{email || username || display_name || uid}</Body3>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  hint: {
    minHeight: 44,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: mainTheme.colors.neutral_2,
  },
});
