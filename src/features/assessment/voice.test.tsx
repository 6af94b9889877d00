// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { selectors } from '@/core/selectors';
import { MLAsessmentAudioCues } from '@/device/audio/audioCues';
import { miscAudioCuesSaga } from '@/device/audio/miscAudioCuesSaga';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import type { StepCounterReport } from '@/platform/poseCamera';
import { drawScreen } from '../../../test/drawScreen';
import { phoneVoice } from '../../../test/phone/cuePlayer';
import { startStore } from '../../../test/startStore';
import { PoseExercise } from './exercise/PoseExercise';
import { GyroscopeSetupView } from './placement/GyroscopeSetupView';

const { phone } = vi.hoisted(() => ({
  phone: { placement: 'below', report: (_report: StepCounterReport) => {} },
}));
vi.mock('@/components', async () => (await import('../../../test/plainKit')).plainKit());
vi.mock('@/components/images', async () => (await import('../../../test/plainKit')).plainKit());
vi.mock('@/navigation/useInFront', () => ({ useInFront: () => true }));
vi.mock('@/platform/poseCamera', () => ({
  poseCamera: {
    View({ onReport }: { onReport: typeof phone.report }) {
      phone.report = onReport;
      return null;
    },
    cleanUp() {},
    prepare() {},
  },
}));
vi.mock('@/platform/tilt', () => ({ tilt: { Sensor: () => null } }));
vi.mock('react-native-reanimated', () => ({ default: { View: 'div' }, css: { create: () => ({}) } }));
vi.mock('./placement/LevelFrame', () => ({ LevelFrame: () => null }));
vi.mock('./placement/usePlacement', () => ({ usePlacement: () => ({ placement: phone.placement }) }));
vi.mock('./useLeavingMark', () => ({ useLeavingMark: () => {} }));

async function pass(seconds: number) {
  for (let second = 0; second < seconds; second += 1) await act(() => vi.advanceTimersByTimeAsync(1000));
}

it('the voice leads people who stand too far from the phone to read', async () => {
  vi.useFakeTimers();
  const store = startStore(miscAudioCuesSaga);
  const cues = Object.values(MLAsessmentAudioCues);
  await TarvoAudio.requestDownload(cues, selectors.audioCues.getAudioCacheKeys(store.getState()));
  const { draw } = await drawScreen(store, <GyroscopeSetupView />);
  await pass(2);
  phone.placement = 'valid';
  await draw(<GyroscopeSetupView />);
  await pass(2);
  await draw(<PoseExercise onLost={vi.fn()} onFail={vi.fn()} onFinish={vi.fn()} />);
  await pass(2);
  const report = (news: StepCounterReport) => act(async () => phone.report(news));
  await report({ type: 'position' });
  await pass(12);
  await report({ type: 'steps', steps: 150, watchedSeconds: 60, followedSeconds: 60 });
  await pass(62);
  expect(phoneVoice.heard.map(({ file }) => file.replace(/.*assessment_|\.mp3/g, ''))).toEqual([
    'place_your_phone_wall',
    'leave_your_phone',
    'move_back_until_body',
    'all_good_you_did_it_right',
    'get_ready_countdown',
    'run_in_place_conmortable',
    'thats_it_you_can_stop',
  ]);
});
