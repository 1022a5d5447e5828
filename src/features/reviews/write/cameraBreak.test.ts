/*
 * Plays a review through the end of the app: each test begins with a draft kept while the camera
 * is open, then loads the module afresh and lets it reopen the review. The kept texts and the list
 * of files live out here, so they outlast the new start as the device's storage would. What counts
 * is the call to `navigate`.
 */
import type * as cameraBreak from './cameraBreak';

type MockFile = { name: string; size: number; lastModified: number };

const mockNavigate = jest.fn();
/**
 * Jest lifts `jest.mock` above the other code and lets its factories use outer variables only if
 * their names begin with "mock".
 */
const mockKept = new Map<string, string>();
let mockFiles: MockFile[] = [];

jest.mock('#/app/navigationRef', () => ({ navigate: mockNavigate }));
jest.mock('#/core/backend/offline/index', () => ({ deviceOwner: () => 'anna', UNSENT_WORK: 'u/' }));
jest.mock('#/core/backend/reachServer', () => ({}));
jest.mock('#/platform/device/largeValues', () => ({
  setItem: async (key: string, text: string) => void mockKept.set(key, text),
  removeItem: async (key: string) => void mockKept.delete(key),
  getAllKeys: async () => [...mockKept.keys()],
  getItem: async (key: string) => mockKept.get(key) ?? null,
}));
jest.mock('#/platform/media/measureImage', () => ({
  measureImage: async () => ({ width: 3000, height: 4000 }),
}));
jest.mock('expo-file-system', () => {
  class File {
    constructor(file: MockFile) {
      Object.assign(this, file, { uri: `file:///cache/${file.name}` });
    }
  }
  class Directory {
    exists = true;
    /**
     * Reads the list at each call, so a test can put its files there after the module was mocked.
     */
    list = () => mockFiles.map((file) => new File(file));
  }
  return { File, Directory, Paths: {} };
});

/** A new run of the app knows only what is on the device. */
function startApp(): typeof cameraBreak {
  // Without the reset, `require` would hand back the module already loaded, with whatever it
  // remembers.
  jest.resetModules();
  return require('./cameraBreak');
}

// The draft is laid over what has become of the review meanwhile.
const existingReview = { uid: 'r', recipe_id: 'soup', stars: 4 };
const params = { recipeId: 'soup', recipeName: 'Soup', existingReview };
const draft = { stars: 4.5, text: 'Warm' };

beforeEach(() => {
  mockNavigate.mockClear();
  // The promise never settles, like a camera that was open when the app ended, so the draft stays
  // kept. Awaiting it would hang the test.
  void startApp().whilePhotographing(params, draft, () => new Promise(() => {}));
});

test('a review comes back with the photo that was taken while Android had ended the app', async () => {
  // Only the last file will do: the first is a minute older than the draft, and the second has no
  // content.
  mockFiles = [
    { name: 'older.jpg', size: 9, lastModified: Date.now() - 60_000 },
    { name: 'empty.jpg', size: 0, lastModified: Date.now() + 1000 },
    { name: 'taken.jpg', size: 9, lastModified: Date.now() + 1000 },
  ];
  const { reopenReview } = startApp();
  await reopenReview();
  // The second call finds nothing left, so the one navigation expected below also shows that the
  // draft was forgotten.
  await reopenReview();
  const photo = { photoUri: 'file:///cache/taken.jpg', photoSize: { width: 3000, height: 4000 } };
  expect(mockNavigate.mock.calls).toEqual([
    ['WriteReview', { ...params, draft: { ...draft, ...photo } }],
  ]);
});

test('without a photo nothing opens, now or later', async () => {
  mockFiles = [];
  await startApp().reopenReview();
  expect(mockNavigate).not.toHaveBeenCalled();
  // The draft is given up even though no photo was found, so a later start doesn't come back to
  // it.
  expect(mockKept.size).toBe(0);
});
