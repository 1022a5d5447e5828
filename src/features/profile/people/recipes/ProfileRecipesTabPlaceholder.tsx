/*
 * Centres a plate icon above a title and an optional second line, to fill a tab that has nothing
 * to list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { TavoPlateIcon } from '#/ui/plates/TavoPlateIcon';
import { Subtitle3, Title2 } from '#/ui/text';

/**
 * Half of this is the corner radius, 40 for 80, which makes the box a circle; the hidden overflow
 * clips the icon to it.
 */
const PLATE_SIZE = 80;

/**
 * Without a subtitle its element is left out altogether, so its top margin takes no space.
 */
type Props = { title: string; subtitle?: string };

/** Says why there are no recipes to see. */
export const ProfileRecipesTabPlaceholder = memo(function ProfileRecipesTabPlaceholder({
  title,
  subtitle,
}: Props) {
  // The icon is hidden from screen readers because it is decoration; the title carries the
  // message.
  return (
    <View style={styles.box}>
      <View aria-hidden style={styles.plate}>
        <TavoPlateIcon />
      </View>
      <Title2 style={styles.title}>{title}</Title2>
      {subtitle && <Subtitle3 style={styles.subtitle}>{subtitle}</Subtitle3>}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: 143, paddingBottom: 40, paddingHorizontal: 24 },
  plate: {
    width: PLATE_SIZE,
    height: PLATE_SIZE,
    borderRadius: PLATE_SIZE / 2,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { marginTop: 20, textAlign: 'center' },
  subtitle: { marginTop: 12, textAlign: 'center' },
});
