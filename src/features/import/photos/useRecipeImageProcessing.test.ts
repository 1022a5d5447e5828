import { renderHook } from '@testing-library/react-native';
import DocumentScanner from 'react-native-document-scanner-plugin';
import { showSimpleErrorModal } from '#/core/errorModal';
import { onPhone, Paths } from '#/testing/phoneFiles';
import { handOverPhotos } from '../handOver/handOverPhotos';
import { useRecipeImageProcessing } from './useRecipeImageProcessing';

jest.mock('expo-file-system', () => jest.requireActual('#/testing/phoneFiles'));
jest.mock('react-native-document-scanner-plugin', () => ({ scanDocument: jest.fn() }));
jest.mock('#/platform/media/photos', () => ({ askForPhotos: async () => true }));
jest.mock('#/platform/media/images', () => ({
  resizeImage: async (uri: string) => {
    const { File } = jest.requireActual('#/testing/phoneFiles');
    const copy = new File('file:///phone/Library/Caches/ImageManipulator/copy.jpg');
    copy.write(await new File(uri).bytes());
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
  `${Paths.document.uri}/DOCUMENT_SCAN_${page}_20261228_${time}.jpg`;
const put = (uri: string) => onPhone.set(uri, Uint8Array.from(Buffer.from('Soup')));

test.each([
  ['read', 'a scan', [scan(0, '113000'), scan(1, '113000')]],
  ['that can’t be read', 'no scan', [scan(2, '113000')]],
])('pages %s leave nothing on an iPhone', async (_, outcome, pages) => {
  const printout = `${Paths.document.uri}/Soup.pdf`;
  // The app was ended in the midst of an earlier scan.
  for (const uri of [printout, scan(0, '090000')]) put(uri);
  if (outcome === 'a scan') pages.forEach(put);
  jest
    .mocked(DocumentScanner.scanDocument)
    .mockResolvedValueOnce({ status: 'success' as never, scannedImages: pages });
  const { result } = renderHook(() => useRecipeImageProcessing());
  await result.current.handleScanDocument();

  if (outcome === 'a scan') {
    const encodedImages = pages.map(() => 'data:image/jpeg;base64,U291cA==');
    expect(handOverPhotos).toHaveBeenCalledWith(expect.objectContaining({ encodedImages }));
  } else expect(showSimpleErrorModal).toHaveBeenCalled();
  expect([...onPhone.keys()]).toEqual([printout]);
});
