import { call, put, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { TarvoAudioCacheEvent } from '@/constants/audio';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { TarvoLanguages } from '@/constants/languages';
import { RunTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { MLAsessmentAudioCues } from './audioCues';
import { collectAllAudioCues } from './collectAllAudioCues';
import { audioGuideFirstRun10MinsRun, audioGuideFirstRun30MinsWalk } from './firstRunGuides';
import { subAudioCue } from './subAudioCue';
import { TarvoAudio } from './TarvoAudio';

const { cacheHealthCheck, playAdHoc, requestDownload, setCacheStatus, setMountCheckCompleted } =
  actions.audioCues;
const { DOWNLOADING, PARTIAL, SETTLED, UNKNOWN } = TarvoAudioCacheEvent;

/** Downloads the coach's cues whenever the runner needs others, and speaks single ones outside a workout. */
export function* miscAudioCuesSaga() {
  yield* takeLatest(cacheHealthCheck, endingFailures(handleCacheHealthCheck));
  yield* takeLatest(requestDownload, endingFailures(handleRequestDownload));
  yield* takeLatest(playAdHoc, endingFailures(handlePlayAdHoc));
  yield* takeLatest(actions.network.setConnected, endingFailures(handleSetConnected));
  yield* takeLatest(actions.user.updateUserSettings, handleUpdateUserSettings);
}

function* handleCacheHealthCheck(): SagaGenerator<void> {
  if (!(yield* select(selectors.session.getSessionToken))) {
    const { payload } = yield* take(actions.session.setSessionToken);
    if (!payload.token) return;
  }
  const status = yield* select(selectors.audioCues.getCacheStatus);
  const isChecked = yield* select(selectors.audioCues.isMountCheckCompleted);
  if (!isChecked || status === SETTLED || status === PARTIAL) {
    Analytics.maybeLeaveBreadcrumb('Checking audio cache health', 'audio');
    yield* call(TarvoAudio.checkCacheHealth);
  }
  yield* put(setMountCheckCompleted(true));
}

/** When the internet comes back, the missing cues are downloaded. */
function* handleSetConnected({
  payload: isConnected,
}: ReturnType<typeof actions.network.setConnected>): SagaGenerator<void> {
  const status = yield* select(selectors.audioCues.getCacheStatus);
  const token = yield* select(selectors.session.getSessionToken);
  if (isConnected && status === PARTIAL && token) yield* put(cacheHealthCheck());
}

/** When the voice is switched on, the cues are downloaded: while it was off, every request for them was ignored. */
function* handleUpdateUserSettings({ payload }: ReturnType<typeof actions.user.updateUserSettings>) {
  if (payload.audioGuidesEnabled) yield* put(requestDownload());
}

function* handleRequestDownload(): SagaGenerator<void> {
  let status = yield* select(selectors.audioCues.getCacheStatus);
  while (status === UNKNOWN || status === DOWNLOADING) {
    Analytics.maybeLeaveBreadcrumb('Requesting audio paused: waiting for status', 'audio');
    ({ payload: status } = yield* take(setCacheStatus));
  }
  const keys = yield* select(selectors.audioCues.getAudioCacheKeys);
  const cues = yield* collectCues();
  if (!cues) return;
  Analytics.maybeLeaveBreadcrumb(`Requesting audio download: ${JSON.stringify(keys)}`, 'audio');
  yield* call(TarvoAudio.requestDownload, cues, keys);
}

/**
 * Lists all cues that the runner's workouts may need, in the order in which they are needed. Language and voice are
 * still placeholders in their addresses.
 */
function* collectCues(): SagaGenerator<string[] | undefined> {
  if (yield* select(selectors.user.isFirstRunCompleted)) {
    const weeks = yield* select(selectors.workoutsPlan.getCurrentAndFuturePlan);
    return weeks && collectAllAudioCues(weeks);
  }
  const firstRun = yield* select(selectors.firstRun.getFirstRun);
  if (!firstRun) return undefined;
  const locale = yield* select(selectors.user.getLocale);
  const hasAssessment = yield* select(selectors.experiments.getFeature(GrowthbookFeatureKeys.ML_ASSESSMENT));
  // There are six guides, but these two contain the files of all.
  const guides = [audioGuideFirstRun10MinsRun, audioGuideFirstRun30MinsWalk];
  if (firstRun.pickedRunType === RunTypes.WALK) guides.reverse();
  const talks = guides.flatMap(({ triggers }) => triggers.map(({ url }) => url));
  return [
    // The body assessment is offered before the first run, so its cues are downloaded first.
    ...(hasAssessment ? Object.values(MLAsessmentAudioCues) : []),
    // The talks only exist in English.
    ...(locale === TarvoLanguages.EN ? talks : []),
    ...collectAllAudioCues([[firstRun]], true),
  ];
}

function* handlePlayAdHoc({ payload: template }: ReturnType<typeof playAdHoc>): SagaGenerator<void> {
  const voice = yield* select(selectors.audioCues.getVoice);
  const locale = yield* select(selectors.user.getLocale);
  yield* call(TarvoAudio.playAdHocUrls, subAudioCue(template, voice, locale));
}
