/*
 * Shows one notice, in place of the rows or below them. The state key picks both the text and the
 * style of the same name, so a new state needs an entry in TEXTS and one in styles.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Subtitle3, Title4 } from '#/ui/text';

const CHECK_CONNECTION = 'Make sure you are connected to the internet.';
const EMPTY_TITLE = 'No notifications yet';
/**
 * The keys are also the type of the state prop, so the compiler refuses a state that has no text
 * here.
 */
const TEXTS = {
  loading: 'Loading notifications...',
  failed: `Could not fetch notifications.\n${CHECK_CONNECTION}`,
  empty: 'We’ll keep you posted when there’s something new.',
  loadingMore: '',
  moreFailed: `Could not fetch more notifications.\n${CHECK_CONNECTION}`,
};

/** What stands in place of the notifications, or below them. */
export function InboxNotice({ state }: { state: keyof typeof TEXTS }) {
  return (
    <View style={[styles.notice, styles[state]]}>
      {state === 'empty' && (
        <>
          <Icon name="Bell" size={48} />
          <Title4 style={styles.text}>{EMPTY_TITLE}</Title4>
        </>
      )}
      {!!TEXTS[state] && <Subtitle3 style={styles.text}>{TEXTS[state]}</Subtitle3>}
      {(state === 'loading' || state === 'loadingMore') && <LoadingDots loading />}
    </View>
  );
}

/**
 * The two states that fill the screen from the top start at 142, the empty one is centred in the
 * room that is left, and the two that serve as a footer have 24 above and below.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 12, paddingHorizontal: 36 },
  loading: { paddingTop: 142 },
  failed: { paddingTop: 142 },
  empty: { flex: 1, justifyContent: 'center', paddingBottom: 90 },
  loadingMore: { paddingVertical: 24 },
  moreFailed: { paddingVertical: 24 },
  text: { textAlign: 'center' },
});
