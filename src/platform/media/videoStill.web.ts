import type * as phone from './videoStill';

const STILL_SECOND = 1;

export const videoStill: typeof phone.videoStill = async (uri) => {
  const video = document.createElement('video');
  video.muted = true;
  video.src = uri;
  await happens(video, 'loadedmetadata');
  video.currentTime = Math.min(STILL_SECOND, video.duration / 2);
  await happens(video, 'seeked');

  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg'));
  if (!picture) throw new Error('The video has no picture.');
  return URL.createObjectURL(picture);
};

const happens = (video: HTMLVideoElement, event: 'loadedmetadata' | 'seeked') =>
  new Promise<void>((resolve, reject) => {
    video.addEventListener(event, () => resolve(), { once: true });
    video.addEventListener('error', () => reject(new Error('The video cannot be read.')), {
      once: true,
    });
  });
