// @vitest-environment happy-dom
import { act, type PropsWithChildren, type Ref, useImperativeHandle } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { beforeEach, expect, it, vi } from 'vitest';
import { drawRunPicture } from '@/features/run/map/drawRunPicture';
import { startStore } from '../../../../test/startStore';
import { CapturableWorkoutHistory } from './CapturableWorkoutHistory';

const { picture } = vi.hoisted(() => ({
  picture: { share: vi.fn(async () => {}), finishLoading: undefined as (() => void) | undefined },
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
  return { Image, G: Nothing, LinearGradient: Nothing, Rect: Nothing, Stop: Nothing, Text: Nothing };
});
vi.mock('@/components/images/drawings/TarvoLogo', () => ({ TarvoLogo: () => null }));
vi.mock('@/features/run/map/drawRunPicture', () => ({ drawRunPicture: vi.fn(async () => 'data:image/png') }));
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
beforeEach(() => void vi.clearAllMocks());

it('a run is shared once its map is whole, and its map drawn until that has worked', async () => {
  const store = startStore(function* () {});
  const root = createRoot(document.createElement('div'));
  const onShared = vi.fn();
  const draw = (isSharing: boolean) =>
    act(async () =>
      root.render(
        <Provider store={store}>
          <CapturableWorkoutHistory
            pathId="HISTORY_1"
            formatted={{ trackingTime: '00:20:00', distance: '3 km', pace: '6:40' }}
            isSharing={isSharing}
            onShared={onShared}
          />
        </Provider>,
      ),
    );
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
