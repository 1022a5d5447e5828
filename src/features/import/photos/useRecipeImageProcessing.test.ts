/*
 * Runs a scan through the hook with real files and a faked scanner, and checks that neither the
 * pages nor their resized copies stay on the device. Both outcomes are covered: pages that are
 * handed over and pages that can't be read.
 */
import { renderHook } from '@testing-library/react-native';
import { File, Paths } from 'expo-file-system';
import DocumentScanner from 'react-native-document-scanner-plugin';
import { showSimpleErrorModal } from '#/core/errorModal';
import { handOverPhotos } from '../handOver/handOverPhotos';
import { useRecipeImageProcessing } from './useRecipeImageProcessing';

jest.mock('react-native-document-scanner-plugin', () => ({ scanDocument: jest.fn() }));
jest.mock('#/platform/media/photos', () => ({ askForPhotos: async () => true }));
// Writes a true copy into the cache, so that the test can see whether the copy is removed too. The
// factory runs before the imports are ready, hence `requireActual` inside it.
jest.mock('#/platform/media/images', () => ({
  resizeImage: async (uri: string) => {
    const files = jest.requireActual('expo-file-system');
    const copy = new files.File(files.Paths.cache, 'copy.jpg');
    copy.write(await new files.File(uri).bytes());
    return copy;
  },
}));
jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ user: { uid: 'anna' } }),
  useMetrics: () => ({ refreshMetrics: async () => {} }),
}));
jest.mock('../handOver/readCreatorName', () => ({ readCreatorName: async () => 'anna' }));
jest.mock('../handOver/handOverPhotos', () => ({ handOverPhotos: jest.fn() }));
jest.mock('#/core/errorModal');

// An iPhone's scanner names its files so, and puts them there.
const scan = (page: number, time: string) =>
  new File(Paths.document, `DOCUMENT_SCAN_${page}_20261228_${time}.jpg`);
const put = (file: File) => file.write('Soup');

test.each([
  ['read', true],
  ['that can’t be read', false],
])('pages %s leave nothing on an iPhone', async (_, canBeRead) => {
  // The app was ended in the midst of an earlier scan.
  for (const file of [new File(Paths.document, 'Soup.pdf'), scan(0, '090000')]) put(file);
  const pages = [scan(0, '113000'), scan(1, '113000')];
  // Otherwise the scanner names files that don't exist, and reading them fails.
  if (canBeRead) pages.forEach(put);
  jest.mocked(DocumentScanner.scanDocument).mockResolvedValueOnce({
    status: 'success' as never,
    scannedImages: pages.map(({ uri }) => uri),
  });
  const { result } = renderHook(() => useRecipeImageProcessing());
  await result.current.handleScanDocument();

  if (canBeRead) {
    // Both pages hold the same content, so the same encoded image is expected twice.
    const encodedImages = pages.map(() => 'data:image/jpeg;base64,U291cA==');
    expect(handOverPhotos).toHaveBeenCalledWith(expect.objectContaining({ encodedImages }));
  } else expect(showSimpleErrorModal).toHaveBeenCalled();
  expect(Paths.document.list().map(({ name }) => name)).toEqual(['Soup.pdf']);
  expect(Paths.cache.list()).toEqual([]);
});
