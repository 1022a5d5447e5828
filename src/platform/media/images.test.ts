import { cropImage, resizeImage, shrinkImage } from './images';

// What lies in the phone's memory: a file is read whole, and a change makes one more picture.
let mockHeld = 0;
let mockReads = 0;
let mockIsFull = false;

jest.mock('expo-image-manipulator', () => {
  const hold = () => {
    mockHeld++;
    return { release: () => void mockHeld-- };
  };
  const manipulate = (source: unknown) => {
    if (typeof source === 'string') mockReads++;
    const work = {
      ...hold(),
      resize: () => work,
      crop: () => work,
      renderAsync: async () => ({
        ...hold(),
        width: 8000,
        height: 6000,
        async saveAsync() {
          if (mockIsFull) throw new Error('No space left on device');
          return { uri: 'file:///copy.jpg' };
        },
      }),
    };
    return work;
  };
  return { ImageManipulator: { manipulate }, SaveFormat: {} };
});

const area = { originX: 0, originY: 0, width: 9, height: 9 };

test.each([
  ['resized', () => resizeImage('a.jpg', { width: 600 })],
  ['cropped', () => cropImage('a.jpg', area)],
  ['shrunk to two sizes', () => shrinkImage('a.jpg', [300, 720])],
])('a large photo that is %s is read once, and leaves nothing in memory', async (_, work) => {
  for (const isFull of [false, true]) {
    [mockReads, mockIsFull] = [0, isFull];
    await work().catch(() => {});
    expect([mockReads, mockHeld]).toEqual([1, 0]);
  }
});
