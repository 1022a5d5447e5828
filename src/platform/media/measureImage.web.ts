import { Image } from 'react-native';

export const measureImage = (uri: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) =>
    Image.getSize(
      uri,
      (width, height) => resolve({ width, height }),
      (error) => reject(error ?? new Error('The picture cannot be read.')),
    ),
  );
