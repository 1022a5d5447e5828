import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { NotificationCard } from './NotificationCard';
import type { CardProps } from './NotificationsCardRightContent';
import { SwipeableRightAction } from './SwipeableRightAction';

type Props = CardProps & {
  onDelete: () => void;
  /** Gets the row's handle when it begins to open. */
  onOpen: (row: SwipeableMethods | null) => void;
};

/** A card that gives way to the left for the button that deletes it. */
export function NotificationRow({ onDelete, onOpen, ...card }: Props) {
  const row = useRef<SwipeableMethods>(null);

  // A keyboard reaches the button without a swipe, and must not press what can't be seen.
  function reveal() {
    onOpen(row.current);
    row.current?.openRight();
  }

  return (
    <View role="listitem" style={styles.row}>
      <Swipeable
        ref={row}
        rightThreshold={40}
        overshootFriction={8}
        onSwipeableOpenStartDrag={() => onOpen(row.current)}
        renderRightActions={(_, drag) => (
          <SwipeableRightAction
            drag={drag}
            message={card.notification.message}
            onPress={onDelete}
            onFocus={reveal}
          />
        )}
      >
        <NotificationCard {...card} onDelete={onDelete} />
      </Swipeable>
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: 12 } });
