import { cacheDirectory, deleteAsync, readDirectoryAsync } from 'expo-file-system/legacy';
import type { SharedPictures } from './sharedPictures.types';

/** Nothing else in this folder has a random id for a name. */
const pictureName = /^[\da-f-]{32,}\.png$/i;

export const sharedPictures: SharedPictures = {
  async clear() {
    const names = await readDirectoryAsync(`${cacheDirectory}`).catch(() => []);
    const pictures = names.filter((name) => pictureName.test(name));
    await Promise.all(
      pictures.map((name) => deleteAsync(`${cacheDirectory}${name}`, { idempotent: true }).catch(() => {})),
    );
  },
};
