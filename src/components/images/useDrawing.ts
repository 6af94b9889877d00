import { type ComponentType, useEffect, useState } from 'react';
import { type ImageName, imageCatalogue } from './imageCatalogue';

const loadedDrawings = new Map<ImageName, ComponentType>();

/**
 * The component that draws what is inside a picture's `Svg`, in the picture's own units. Undefined until it is loaded.
 */
export function useDrawing(image: ImageName): ComponentType | undefined {
  const [, setLoadedImage] = useState<ImageName>();

  useEffect(() => {
    if (loadedDrawings.has(image)) return;
    let isShown = true;
    loadDrawing(image)
      .then(() => isShown && setLoadedImage(image))
      // In a browser without internet, the picture's place stays empty. It is loaded again when it is next shown.
      .catch(() => {});
    return () => {
      isShown = false;
    };
  }, [image]);

  return loadedDrawings.get(image);
}

async function loadDrawing(image: ImageName) {
  loadedDrawings.set(image, await imageCatalogue[image].load());
}
