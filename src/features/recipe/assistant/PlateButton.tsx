/*
 * Draws the assistant's floating plate and picks its sign and its spoken name from the mode. The
 * mode's place in one list selects both, so that list, the names and the two icons must keep the
 * same order. The caller owns the turn and the shift as shared values; they are read inside an
 * animated style, which moves the plate without a render.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import type { AskKiroMode } from '#/core/store/askKiroSlice';
import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { useIconLabel } from '#/ui/icon/useIconLabel';
import { rHeight, rWidth } from '#/ui/layout';
import { TavoPlateIcon } from '#/ui/plates/TavoPlateIcon';

import { CrossFadeView } from '../servings/CrossFadeView';

/**
 * Exported with the two below because usePlateAside works out the plate's middle from the same
 * numbers.
 */
export const PLATE_BOTTOM = rHeight(49);
export const PLATE_RIGHT = rWidth(32);
export const PLATE_SIZE = rWidth(66);

const SIGN_SIZE = 24;
/** The modes in which the plate bears a sign, in the order of the signs. */
const SIGNED: AskKiroMode[] = ['CARDS', 'CONVERT'];

type Props = {
  mode: AskKiroMode;
  /** In whole turns. */
  turn: SharedValue<number>;
  /**
   * Sideways, in layout units; a positive value moves the plate to the right.
   */
  shift: SharedValue<number>;
  onPress: () => void;
};

/** Empty, it opens the assistant; with a sign on it, it closes what is open. */
export function PlateButton({ mode, turn, shift, onPress }: Props) {
  const { t } = useTranslation();
  // CARDS gives 0, the cross, and CONVERT gives 1, the tick. Other modes give -1, where names has
  // no entry and the label falls back to the assistant's title.
  const sign = SIGNED.indexOf(mode);
  // The hook runs in each render, whichever name is needed, so the order of hooks stays the same.
  const names = [useIconLabel('Close'), t('ImportNote.done')];
  // The shift stands before the rotation to stay horizontal. Behind it, half a turn would send the
  // plate the opposite way.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: shift.get() }, { rotate: `${turn.get() * 360}deg` }],
  }));

  return (
    <ScaleButton
      accessibilityLabel={names[sign] ?? t('AskKiroCardContainer.title')}
      scaleAmount={0.95}
      onPress={onPress}
      containerStyle={styles.button}
    >
      <Animated.View style={moved}>
        <TavoPlateIcon>
          <CrossFadeView activeIndex={sign} style={styles.sign}>
            <Icon name="CloseNeutral" size={SIGN_SIZE} />
            <Icon name="CheckNeutral" size={SIGN_SIZE} />
          </CrossFadeView>
        </TavoPlateIcon>
      </Animated.View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: PLATE_RIGHT,
    bottom: PLATE_BOTTOM,
    width: PLATE_SIZE,
    height: PLATE_SIZE,
  },
  sign: { width: SIGN_SIZE, height: SIGN_SIZE },
});
