// @vitest-environment happy-dom
import { act, useEffect } from 'react';
import { expect, it, vi } from 'vitest';
import { drawScreen } from '../../../test/drawScreen';
import { startStore } from '../../../test/startStore';
import { PoseWorkoutView } from './exercise/PoseWorkoutView';
import { TutorialVideo } from './intro/TutorialVideo';
import { GyroscopeSetupView } from './placement/GyroscopeSetupView';

const { phone } = vi.hoisted(() => ({
  phone: {
    isInFront: true,
    isLit: false,
    shine() {
      phone.isLit = true;
      return phone.darken;
    },
    darken() {
      phone.isLit = false;
    },
  },
}));
vi.mock('@/components', async () => (await import('../../../test/plainKit')).plainKit());
vi.mock('@/navigation/useInFront', () => ({ useInFront: () => phone.isInFront }));
vi.mock('@/platform/keepScreenOn', () => ({ keepScreenOn: phone.shine }));
vi.mock('@/platform/tilt', () => ({ tilt: { Sensor: () => null } }));
vi.mock('expo', () => ({ useEventListener: () => {} }));
vi.mock('expo-video', () => ({
  useVideoPlayer: () => player,
  VideoView({ onFirstFrameRender }: { onFirstFrameRender: () => void }) {
    // biome-ignore lint/correctness/useExhaustiveDependencies: there is one first frame.
    useEffect(onFirstFrameRender, []);
    return null;
  },
}));
vi.mock('./exercise/PoseExercise', () => ({ PoseExercise: () => null }));
vi.mock('./placement/LevelFrame', () => ({ LevelFrame: () => null }));
vi.mock('./placement/usePlacement', () => ({ usePlacement: () => ({ placement: 'below' }) }));
vi.mock('./TarvoMLCamera', () => ({ TarvoMLCamera: { cleanUp() {} } }));
vi.mock('./useLeavingMark', () => ({ useLeavingMark: () => {} }));

const player = { play: phone.shine, pause: phone.darken };
const Tutorial = () => <TutorialVideo isPaused={false} onPlay={() => {}} />;

it.each([
  ['showing how it works', Tutorial],
  ['being placed', GyroscopeSetupView],
  ['watching', PoseWorkoutView],
])(
  'a phone that was forgotten while %s locks itself, and shines again for who comes back',
  async (_, View) => {
    vi.useFakeTimers();
    phone.isInFront = true;
    const store = startStore(function* () {});
    const { draw } = await drawScreen(store, <View />);
    const pass = (minutes: number) => act(() => vi.advanceTimersByTimeAsync(minutes * 60_000));
    await pass(5);
    expect(phone.isLit).toBe(true);
    await pass(6);
    expect(phone.isLit).toBe(false);
    for (const isInFront of [false, true]) {
      phone.isInFront = isInFront;
      await draw(<View />);
    }
    expect(phone.isLit).toBe(true);
  },
);
