import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Asset } from 'expo-asset';

import { createLogger } from '#/platform/logger';

import { fontFiles } from './fontFiles';

const logger = createLogger({ module: 'fonts' });

type Face = { family: string; file: number; weight: string };

async function load(faces: Face[]) {
  try {
    await Promise.all(
      faces.map(async ({ family, file, weight }) => {
        const face = new FontFace(family, `url(${Asset.fromModule(file).uri})`, { weight });
        document.fonts.add(face);
        await face.load();
      }),
    );
  } catch (error) {
    logger.error('Fonts failed to load', { error });
  }
}

/** Resolves when text can be drawn without a later jump. */
export async function fontsReady(): Promise<void> {
  // Any weight asked of these families is the one that they have, never a thickened copy of it.
  const weight = '100 900';
  await load(Object.entries(fontFiles).map(([family, file]) => ({ family, file, weight })));
  // Numbers come after the first screen, so their larger files don't hold it up.
  void load([
    { family: 'Inter', file: Inter_500Medium, weight: '500' },
    { family: 'Inter', file: Inter_600SemiBold, weight: '600' },
    { family: 'Inter', file: Inter_700Bold, weight: '700' },
  ]);
}
