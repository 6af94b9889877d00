import { type ComponentType, useEffect, useState } from 'react';
import { type ImageName, imageCatalogue } from './imageCatalogue';

const loadedDrawings = new Map<ImageName, ComponentType>();

/** What lies inside the `Svg` of a picture, in the picture's own units. It is there once it has been loaded. */
export function useDrawing(image: ImageName): ComponentType | undefined {
  const [, setLoadedImage] = useState<ImageName>();

  useEffect(() => {
    if (loadedDrawings.has(image)) return;
    let isShown = true;
    loadDrawing(image)
      .then(() => isShown && setLoadedImage(image))
      // In a browser without a connection the place stays empty; the next time it is shown it tries again.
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
