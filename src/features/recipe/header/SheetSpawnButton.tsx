/*
 * Draws a round icon button that measures itself when pressed and opens an action menu at the spot
 * it finds. The `place` state holds two facts at once: null means the menu is closed, and
 * coordinates mean it is open and where. A press only asks for the measurement; the menu opens
 * once the callback has stored the result. Dismissing it, choosing an option or a change of the
 * window's size sets the state back to null.
 */
import { useEffect, useRef, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { useIconLabel } from '#/ui/icon/useIconLabel';
import type { ActionMenuItem } from '#/ui/menus/ActionMenuListItem';
import { ActionMenuSheet } from '#/ui/menus/ActionMenuSheet';
import { colors } from '#/ui/theme';

type Props = {
  menuOptions: ActionMenuItem[];
  /** Size of the menu. */
  dimensions: { width: number; height: number };
  iconName: IconName;
  isLoading?: boolean;
};

const GAP = 8;

/** A round button whose menu opens below it, in line with its right edge. */
export function SheetSpawnButton({ menuOptions, dimensions, iconName, isLoading }: Props) {
  const button = useRef<View>(null);
  const [place, setPlace] = useState<{ left: number; top: number } | null>(null);
  const close = () => setPlace(null);

  // The menu would stay where the button was.
  useEffect(() => {
    const resizing = Dimensions.addEventListener('change', () => setPlace(null));
    return () => resizing.remove();
  }, []);

  // A 36-point button at x 340, y 50 with a menu 200 wide gives left 340 + 36 - 200 = 176 and top
  // 50 + 36 + 8 = 94. A menu too wide for that would get a negative left, so it is held at 0.
  const showMenu = () =>
    button.current?.measureInWindow((x, y, width, height) =>
      setPlace({ left: Math.max(0, x + width - dimensions.width), top: y + height + GAP }),
    );

  return (
    <View ref={button}>
      <ScaleButton
        accessibilityLabel={useIconLabel(iconName)}
        aria-expanded={place !== null}
        hitSlop={10}
        isLoading={isLoading}
        onPress={showMenu}
      >
        <View style={styles.circle}>
          <Icon name={iconName} size={24} />
        </View>
      </ScaleButton>
      <ActionMenuSheet
        visible={place !== null}
        onDismiss={close}
        dimensions={dimensions}
        style={place}
        menuOptions={menuOptions.map((option) => ({
          ...option,
          // Closing is requested first, so it still happens if the option's own handler throws.
          onPress: () => {
            close();
            option.onPress();
          },
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_1,
  },
});
