import { useEffect, useRef } from 'react';
import { G, Svg } from 'react-native-svg';
import { imageCatalogue } from '@/components/images/imageCatalogue';
import { useDrawing } from '@/components/images/useDrawing';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { PICTURE_SIDE, PictureToShare, type PictureToShareHandle } from '@/platform/sharePicture';
import { createTrophyFromType, type TrophyRecord } from '../createTrophyFromType';
import { getTrophySize, TrophyDrawing } from './TrophyDrawing';
import { TitleDrawing, useTitleLines } from './TrophyTitle';

interface CapturableTrophyProps {
  type: string;
  goal?: number;
  /** Points. Without it, the picture can be shared, but isn't shown on the screen. */
  shownSide?: number;
  /** Set this to share the picture. `onShared` is called when that has ended, even if it has failed. */
  isSharing: boolean;
  onShared: () => void;
}

/** The square picture of a trophy that people send to others. */
export function CapturableTrophy({ type, goal, shownSide, isSharing, onShared }: CapturableTrophyProps) {
  const picture = useRef<PictureToShareHandle>(null);
  const trophy = createTrophyFromType(type, goal);
  const hasBackground = Boolean(useDrawing(trophy.backgrounds.share));
  const hasTrophy = Boolean(useDrawing(trophy.image));
  const isDue = isSharing && hasBackground && hasTrophy;

  const end = useLatestCallback(onShared);
  useEffect(() => {
    // Nobody is told of a failure: the button is there again.
    if (isDue) picture.current?.share().then(end, end);
  }, [isDue, end]);

  return (
    <>
      {shownSide && (
        <Svg aria-hidden width={shownSide} height={shownSide} viewBox={`0 0 ${PICTURE_SIDE} ${PICTURE_SIDE}`}>
          <SharedDrawing trophy={trophy} />
        </Svg>
      )}
      <PictureToShare ref={picture}>
        <SharedDrawing trophy={trophy} />
      </PictureToShare>
    </>
  );
}

const center = PICTURE_SIDE / 2;
/** How far below the upper edge the middle of the trophy is. */
const middle = 470;
/** The distance from the word to the lower edge. Then the word is enlarged around its middle, to twice its size. */
const underTitle = 132;

/** The trophy in the upper middle, and its word below. */
function SharedDrawing({ trophy }: { trophy: TrophyRecord }) {
  const background = trophy.backgrounds.share;
  const Background = useDrawing(background);
  const { width, height } = getTrophySize(trophy);
  const scale = trophy.trophyType === 'perfect_week' ? 2.6 : 2.76;
  const title = useTitleLines(trophy);
  return (
    <>
      <G transform={`scale(${PICTURE_SIDE / imageCatalogue[background].width})`}>
        {Background && <Background />}
      </G>
      <G
        transform={`translate(${center - (width * scale) / 2} ${middle - (height * scale) / 2}) scale(${scale})`}
      >
        <TrophyDrawing trophy={trophy} />
      </G>
      <G transform={`translate(0 ${PICTURE_SIDE - underTitle - 1.5 * title.height}) scale(2)`}>
        <TitleDrawing trophy={trophy} width={center} />
      </G>
    </>
  );
}
