/*
 * Draws a still picture on the shared card frame, its width sized by rWidth and its height by
 * rHeight.
 */
import { StyleSheet } from 'react-native';

import { cardAddToGrocery } from '#/assets/images';
import { rHeight, rWidth } from '#/ui/layout';

import { CardPicture } from './CardPicture';

export const CardAddToGrocery = () => <CardPicture source={cardAddToGrocery} style={styles.list} />;

const styles = StyleSheet.create({ list: { width: rWidth(251), height: rHeight(121) } });
