import type { ComponentType, ReactNode, Ref } from 'react';

/** In the units of its drawing, and in pixels. */
export const PICTURE_SIDE = 1080;

export interface PictureToShareHandle {
  /**
   * Hands the picture to other apps, or downloads it in a browser that can't. Resolves when the person is done; a
   * second call before that opens nothing new. Fails if there is no picture, its screen has been left, or it can't be
   * shared.
   */
  share: () => Promise<void>;
}

export interface PictureToShareProps {
  ref?: Ref<PictureToShareHandle>;
  /**
   * What is drawn, inside an `Svg` of 1080 by 1080. Photos have to be data addresses, and are only in the picture once
   * their `Image` has called `onLoad`.
   */
  children: ReactNode;
}

/** A square picture that nobody sees on the screen. It can be shared while this component is mounted. */
export type PictureToShare = ComponentType<PictureToShareProps>;
