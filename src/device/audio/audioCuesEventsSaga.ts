import { call, fork, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { TarvoAudioCacheEvent } from '@/constants/audio';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { backgroundDelay } from '@/core/workflows/backgroundDelay';
import { followReports } from '@/core/workflows/followReports';
import { TarvoAudio } from './TarvoAudio';

const { DOWNLOADING, EMPTY, ERROR, PARTIAL } = TarvoAudioCacheEvent;
const { setCacheStatus } = actions.audioCues;
const { setConnected } = actions.network;

/**
 * Milliseconds before each new try. A cue may be missing on the server for good, so the tries become rarer, and end.
 */
const pauses = [5_000, 30_000, 180_000, 900_000];

/** Notes what the phone reports about the coach's files, and has missing ones downloaded. */
export function* audioCuesEventsSaga() {
  yield* fork(retryMissing);
  yield* fork(followReports(TarvoAudio.onCacheEvent, handleCacheEvent));
}

function* handleCacheEvent(event: TarvoAudioCacheEvent): SagaGenerator<void> {
  if (event === ERROR) return;
  Analytics.maybeLeaveBreadcrumb(`New audio cache event: ${event}`, 'audio');
  yield* put(setCacheStatus(event));
  if (event === EMPTY) yield* put(actions.audioCues.requestDownload());
}

/** Tries to download missing cues again. When the internet comes back, the pauses between the tries are short again. */
function* retryMissing() {
  let tries = 0;
  yield* takeLatest([setCacheStatus, setConnected], retry);

  function* retry({ payload: news }: ReturnType<typeof setCacheStatus | typeof setConnected>) {
    if (news === DOWNLOADING) return;
    const isOffline = (yield* select(selectors.network.getNetworkStatus)) === false;
    if (news !== PARTIAL || isOffline) tries = 0;
    const pause = news === PARTIAL && !isOffline && pauses[tries];
    if (!pause) return;
    tries += 1;
    yield* call(backgroundDelay, pause);
    yield* call(TarvoAudio.retryFailed);
  }
}
