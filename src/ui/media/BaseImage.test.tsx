import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { connectionWatch } from '#/core/backend/connection';
import type { MediaItem } from '#/core/recipes/records';

import { BaseImage } from './BaseImage';
import { getMediaItemImageUrl, getPlayableVideoUri, imageSources } from './mediaAddress';

const path = (address: string) => decodeURIComponent(address).match(/[^/?]+(?=\?|$)/)?.[0];

const thumbnails = { '300x300': 'small', '720x720': 'medium' };

test.each([
  ['the thumbnail that fits comes first', 'full', '720x720', ['medium', 'small', 'full']],
  ['a missing size is skipped', 'full', '1080x1080', ['medium', 'small', 'full']],
  [
    'a device file comes before thumbnails',
    'file:///f/photo',
    '300x300',
    ['photo', 'small', 'medium'],
  ],
  ['nothing is tried twice', 'small', '300x300', ['small', 'medium']],
] as const)('sources: %s', (_, address, preferred, expected) => {
  expect(imageSources(address, thumbnails, preferred).map(path)).toEqual(expected);
});

test.each<[string, Partial<MediaItem>, string | null]>([
  ['stored photo', { type: 'photo', storage_path: 'a', local_uri: 'file:///b' }, 'a'],
  ['photo from the device', { type: 'photo', local_uri: 'file:///b' }, 'file:///b'],
  ['photo of a page that is gone', { type: 'photo', local_uri: 'blob:x' }, null],
  ['video shows a thumbnail', { type: 'video', storage_path: 'v', thumbnails }, 'small'],
  ['video without one', { type: 'video', storage_path: 'v' }, null],
  ['streamed video', { type: 'video', stream_uid: 's', download_url: 'https://d' }, 'https://d'],
])('picture of a %s', (_, item, expected) => {
  expect(getMediaItemImageUrl(item as MediaItem)).toBe(expected);
});

test.each([
  ['recipe_videos/a/film.mp4', expect.stringMatching(/^https?:.*film\.mp4/)],
  ['https://films.test/list.m3u8', 'https://films.test/list.m3u8'],
])('the stream %s is played from an address', (hls_url, expected) => {
  expect(getPlayableVideoUri({ hls_url, local_uri: 'file:///film.mp4' })).toEqual(expected);
});

test('the next size is tried when one fails to load, the fallback after the last, and all again with a connection', () => {
  jest.useFakeTimers();
  const plate = { type: 'photo', storage_path: 'full', thumbnails } as MediaItem;
  render(
    <BaseImage
      mediaItem={plate}
      accessibilityLabel="Plate"
      renderDefault={() => <Text>No picture</Text>}
    />,
  );

  const shown = () => path(screen.getByLabelText('Plate').props.source[0].uri);
  function fail() {
    fireEvent(screen.getByLabelText('Plate'), 'error', { nativeEvent: { error: 'gone' } });
    act(() => jest.advanceTimersByTime(10));
  }
  for (const source of ['small', 'medium', 'full']) {
    expect(shown()).toBe(source);
    fail();
  }
  expect(screen.queryByLabelText('Plate')).toBeNull();
  expect(screen.getByText('No picture')).toBeTruthy();
  const tell = connectionWatch();
  act(() => [false, true, false].forEach(tell));
  expect(shown()).toBe('small');
});
