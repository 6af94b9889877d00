import type { ComponentType, ReactNode, Ref } from 'react';

/** In the units of its drawing, and in pixels. */
export const PICTURE_SIDE = 1080;

export interface PictureToShareHandle {
  /**
   * Hands the picture to other apps; a browser that can't do so downloads it. Ends when the person is done, and until
   * then a further call opens nothing new. Fails when there is no picture, no longer one, or no way to share it.
   */
  share: () => Promise<void>;
}

export interface PictureToShareProps {
  ref?: Ref<PictureToShareHandle>;
  /**
   * What lies inside an `Svg` of 1080 by 1080. A photo has to be a data address, and is missing from the picture until
   * its `Image` has reported `onLoad`.
   */
  children: ReactNode;
}

/** A square picture that is not seen on the screen, and can be shared as long as it is there. */
export type PictureToShare = ComponentType<PictureToShareProps>;
