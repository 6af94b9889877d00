import { Platform } from 'react-native';
import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { TarvoAudio } from '@/device/audio/TarvoAudio';

/** Switches on the tracker and gets the cues ready: one after the other on Android, where both are services. */
export function* loadWorkoutAudio(urls: string[]): SagaGenerator<void> {
  const units = yield* select(selectors.user.getUnitSystem);
  const load = () => TarvoAudio.loadUrls(urls);
  if (Platform.OS !== 'android') load();
  yield* put(actions.location.startTracking(units, Platform.OS === 'android' ? load : undefined));
}
