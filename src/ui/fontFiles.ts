import { DMSans_300Light } from '@expo-google-fonts/dm-sans/300Light';
import { DMSans_400Regular } from '@expo-google-fonts/dm-sans/400Regular';
import { DMSans_500Medium } from '@expo-google-fonts/dm-sans/500Medium';
import { DMSans_700Bold } from '@expo-google-fonts/dm-sans/700Bold';
import { DMSerifDisplay_400Regular } from '@expo-google-fonts/dm-serif-display/400Regular';

/** What the first screen needs, by family name: each weight is a family of its own. */
export const fontFiles = {
  'Satoshi-Bold': DMSans_700Bold,
  'Satoshi-Medium': DMSans_500Medium,
  'Satoshi-Regular': DMSans_400Regular,
  'Satoshi-Light': DMSans_300Light,
  DMSerifDisplay: DMSerifDisplay_400Regular,
};
