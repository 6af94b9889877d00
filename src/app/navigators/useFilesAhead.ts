import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { imageCatalogue } from '@/components/images/imageCatalogue';
import * as clips from '@/constants/videos';
import { selectors } from '@/core/selectors';
import { loadAhead } from '@/platform/loadAhead';
import { screenFiles } from './opened';

/**
 * Every screen opens without internet, its pictures included, although a browser gets them file by file. The map and
 * the camera's model are too large to come unasked.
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

/** What a browser has fetched once, it plays without internet. */
const clipFile =
  ({ file }: clips.OwnVideo) =>
  () =>
    fetch(String(file)).then((reply) => reply.blob());
