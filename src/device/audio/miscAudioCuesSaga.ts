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

/** What was missing without internet. */
function* handleSetConnected({
  payload: isConnected,
}: ReturnType<typeof actions.network.setConnected>): SagaGenerator<void> {
  const status = yield* select(selectors.audioCues.getCacheStatus);
  const token = yield* select(selectors.session.getSessionToken);
  if (isConnected && status === PARTIAL && token) yield* put(cacheHealthCheck());
}

/** Whatever was asked for while the voice was off has been dropped. */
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

/** Everything that the runner's workouts may say, whatever the language and the voice: first what is needed first. */
function* collectCues(): SagaGenerator<string[] | undefined> {
  if (yield* select(selectors.user.isFirstRunCompleted)) {
    const weeks = yield* select(selectors.workoutsPlan.getCurrentAndFuturePlan);
    return weeks && collectAllAudioCues(weeks);
  }
  const firstRun = yield* select(selectors.firstRun.getFirstRun);
  if (!firstRun) return undefined;
  const locale = yield* select(selectors.user.getLocale);
  const hasAssessment = yield* select(selectors.experiments.getFeature(GrowthbookFeatureKeys.ML_ASSESSMENT));
  // These two have every file of the six.
  const guides = [audioGuideFirstRun10MinsRun, audioGuideFirstRun30MinsWalk];
  if (firstRun.pickedRunType === RunTypes.WALK) guides.reverse();
  const talks = guides.flatMap(({ triggers }) => triggers.map(({ url }) => url));
  return [
    // It may begin as soon as the app is open.
    ...(hasAssessment ? Object.values(MLAsessmentAudioCues) : []),
    // In English they are all that a first run says.
    ...(locale === TarvoLanguages.EN ? talks : []),
    ...collectAllAudioCues([[firstRun]], true),
  ];
}

function* handlePlayAdHoc({ payload: template }: ReturnType<typeof playAdHoc>): SagaGenerator<void> {
  const voice = yield* select(selectors.audioCues.getVoice);
  const locale = yield* select(selectors.user.getLocale);
  yield* call(TarvoAudio.playAdHocUrls, subAudioCue(template, voice, locale));
}
