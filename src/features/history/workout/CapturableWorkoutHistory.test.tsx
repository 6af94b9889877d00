// @vitest-environment happy-dom
import { act, type PropsWithChildren, type Ref, useImperativeHandle } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { drawRunPicture } from '@/features/run/map/drawRunPicture';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { CapturableWorkoutHistory } from './CapturableWorkoutHistory';

interface Written {
  children: string;
  x: number;
  fontSize: number;
}

const { picture } = vi.hoisted(() => ({
  picture: {
    share: vi.fn(async () => {}),
    finishLoading: undefined as (() => void) | undefined,
    write: vi.fn((_: Written) => null),
  },
}));

vi.mock('@/platform/sharePicture', () => ({
  PICTURE_SIDE: 1080,
  PictureToShare({ ref, children }: PropsWithChildren<{ ref: Ref<object> }>) {
    useImperativeHandle(ref, () => ({ share: picture.share }));
    return children;
  },
}));
vi.mock('react-native-svg', () => {
  const Nothing = () => null;
  const Image = ({ onLoad }: { onLoad: () => void }) => {
    picture.finishLoading = onLoad;
    return null;
  };
  const G = ({ children }: PropsWithChildren) => children;
  return { Image, G, LinearGradient: Nothing, Rect: Nothing, Stop: Nothing, Text: picture.write };
});
vi.mock('@/components/images/drawings/TarvoLogo', () => ({ TarvoLogo: () => null }));
vi.mock('@/features/run/map/drawRunPicture', () => ({ drawRunPicture: vi.fn(async () => 'data:image/png') }));
beforeEach(() => void vi.clearAllMocks());

async function open(formatted = { trackingTime: '00:20:00', distance: '3 km', pace: '6:40' }) {
  const store = startStore(function* () {});
  const onShared = vi.fn();
  const show = (isSharing: boolean) => (
    <CapturableWorkoutHistory
      pathId="HISTORY_1"
      formatted={formatted}
      isSharing={isSharing}
      onShared={onShared}
    />
  );
  const { draw } = await drawScreen(store, show(false));
  return { draw: (isSharing: boolean) => draw(show(isSharing)), onShared };
}

it('a run is shared once its map has loaded, and the map is drawn again if that has failed', async () => {
  const { draw, onShared } = await open();
  vi.mocked(drawRunPicture).mockRejectedValueOnce(new Error('Offline'));
  await draw(true);
  expect(onShared).toHaveBeenCalledTimes(1);
  await draw(false);

  await draw(true);
  expect(picture.share).not.toHaveBeenCalled();
  await act(async () => picture.finishLoading?.());
  expect([picture.share, onShared].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);

  await draw(false);
  await draw(true);
  expect(picture.share).toHaveBeenCalledTimes(2);
  expect(drawRunPicture).toHaveBeenCalledTimes(2);
});

it('the figures of a very long run don’t overlap', async () => {
  const figures = ['20:00:26', '142.22 km', '10:12'] as const;
  const [trackingTime, distance, pace] = figures;
  await open({ trackingTime, distance, pace });
  const written = picture.write.mock.calls
    .map(([text]) => text)
    .filter(({ children }) => figures.some((figure) => figure === children));
  expect(written.map(({ children }) => children)).toEqual(figures);
  const edges = written.flatMap(({ children, x, fontSize }) => {
    // A digit of this typeface is at most 0.6 times as wide as it is high.
    const half = (children.length * fontSize * 0.6) / 2;
    return [x - half, x + half];
  });
  expect([0, ...edges, 1080]).toEqual([0, ...edges, 1080].sort((a, b) => a - b));
});
