/*
 * Lays one picture over another. The first stands in the flow, slightly tilted; the second is
 * placed absolutely, against whatever parent the caller puts around the fragment.
 */
import { StyleSheet } from 'react-native';

import { cardScale, cardScale2 } from '#/assets/images';
import { rWidth } from '#/ui/layout';

import { CardPicture } from './CardPicture';

export const CardScaleAndConvert = () => (
  <>
    <CardPicture source={cardScale} style={styles.servings} />
    <CardPicture source={cardScale2} style={styles.units} />
  </>
);

/**
 * The shift follows the rotation in the list, so it runs along the tilted axis: 30 to the left
 * also lowers the picture by about 2.
 */
const styles = StyleSheet.create({
  servings: {
    width: rWidth(279),
    height: rWidth(123),
    transform: [{ rotate: '-3.5deg' }, { translateX: -30 }],
  },
  units: { position: 'absolute', top: -15, right: -30, width: rWidth(250), height: rWidth(85) },
});
