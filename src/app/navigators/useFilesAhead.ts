import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { imageCatalogue } from '@/components/images/imageCatalogue';
import * as clips from '@/constants/videos';
import { selectors } from '@/core/selectors';
import { loadAhead } from '@/platform/loadAhead';
import { screenFiles } from './opened';

/**
 * For browsers, which load the app file by file: fetches all screens and their pictures early, so that they open
 * without internet. The map and the model for the camera are too large for that.
 */
export function useFilesAhead() {
  const isConnected = useSelector(selectors.network.getNetworkStatus);
  useEffect(() => {
    if (!isConnected) return;
    loadAhead(() => [
      ...screenFiles,
      () => import('@/components/articles/ArticleBody'),
      ...Object.values(imageCatalogue).map(({ load }) => load),
      ...Object.values(clips).map(clipFile),
    ]);
  }, [isConnected]);
}

/** A browser that has fetched a video once can play it without internet. */
const clipFile =
  ({ file }: clips.OwnVideo) =>
  () =>
    fetch(String(file)).then((reply) => reply.blob());
