import { Image, StyleSheet } from 'react-native';

import { reviewRecipePhotos } from '#/assets/images';

/** Stands where there are no reviews to show. */
export const ReviewPicture = () => (
  <Image source={reviewRecipePhotos} resizeMode="contain" style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { width: '100%', maxWidth: 220, height: 136, alignSelf: 'center' },
});
