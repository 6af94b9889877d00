import { fork } from 'typed-redux-saga';
import { audioCuesEventsSaga } from './audioCuesEventsSaga';
import { miscAudioCuesSaga } from './miscAudioCuesSaga';

/** Keeps the coach's cues on the phone, ahead of any workout. */
export function* audioCuesSaga() {
  yield* fork(miscAudioCuesSaga);
  yield* fork(audioCuesEventsSaga);
}
