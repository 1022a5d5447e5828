import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Asset } from 'expo-asset';

import { createLogger } from '#/platform/logger';

import { fontFiles } from './fontFiles';

const logger = createLogger({ module: 'fonts' });

type Face = { family: string; file: number; weight: string; unicodeRange?: string };

const faceOf = ({ family, file, ...descriptors }: Face) =>
  new FontFace(family, `url(${Asset.fromModule(file).uri})`, descriptors);

async function load(faces: Face[]) {
  try {
    await Promise.all(
      faces.map(faceOf).map(async (face) => {
        document.fonts.add(face);
        await face.load();
      }),
    );
  } catch (error) {
    logger.error('Fonts failed to load', { error });
  }
}

/** Greek, Cyrillic and Vietnamese, for which a browser would fall back on a serif. */
const FURTHER_LETTERS = 'U+0370-052F, U+01A0-01B0, U+1EA0-1EF9';
const furtherLetters = {
  'Satoshi-Bold': Inter_700Bold,
  'Satoshi-Medium': Inter_500Medium,
  'Satoshi-Regular': Inter_400Regular,
  'Satoshi-Light': Inter_400Regular,
};

/** Resolves when text can be drawn without a later jump. */
export async function fontsReady(): Promise<void> {
  // Any weight asked of these families is the one that they have, never a thickened copy of it.
  const weight = '100 900';
  // These are only fetched when such a letter shows.
  for (const [family, file] of Object.entries(furtherLetters)) {
    document.fonts.add(faceOf({ family, file, weight, unicodeRange: FURTHER_LETTERS }));
  }
  await load(Object.entries(fontFiles).map(([family, file]) => ({ family, file, weight })));
  // Numbers come after the first screen, so their larger files don't hold it up.
  void load([
    { family: 'Inter', file: Inter_500Medium, weight: '500' },
    { family: 'Inter', file: Inter_600SemiBold, weight: '600' },
    { family: 'Inter', file: Inter_700Bold, weight: '700' },
  ]);
}
