import { useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { tavoPlateImage } from '#/assets/images';
import { CustomBackButton } from '#/ui/headers/CustomBackButton';
import { SafeAreaContainerView } from '#/ui/layout';
import { Body3, Title2 } from '#/ui/text';
import { colors } from '#/ui/theme';

const COMING_NOTICE = 'This screen is still to come.';

const inWords = (routeName: string) =>
  routeName.replace(/Screen$/, '').replace(/([a-z])([A-Z])/g, '$1 $2');

type Props = {
  /** A header brings the name and the way back; from a main tab, the tab bar leads on. */
  place?: 'alone' | 'belowHeader' | 'mainTab';
  children?: ReactNode;
};

/** Stands in for a screen that is still to be built. */
export function ComingScreen({ place = 'alone', children }: Props) {
  const { name } = useRoute();

  return (
    <SafeAreaContainerView>
      {place === 'alone' && (
        <View style={styles.back}>
          <CustomBackButton />
        </View>
      )}
      <View style={styles.page}>
        <Image source={tavoPlateImage} contentFit="contain" style={styles.plate} />
        {place !== 'belowHeader' && (
          <Title2 accessibilityRole="header" style={styles.name}>
            {inWords(name)}
          </Title2>
        )}
        <Body3 style={styles.notice}>{COMING_NOTICE}</Body3>
        {children}
      </View>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  back: { alignItems: 'flex-start', padding: 16 },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 32,
    paddingBottom: 96,
  },
  plate: { width: 120, height: 120, marginBottom: 8 },
  name: { textAlign: 'center' },
  notice: { marginBottom: 12, textAlign: 'center', color: colors.neutral_7 },
});
