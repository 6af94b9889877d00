import { Image } from 'expo-image';
import type { ImageMemory } from './imageMemory.types';

export const imageMemory: ImageMemory = {
  async clear() {
    await Image.clearMemoryCache().catch(() => {});
  },
};
