import '../../src/platform/cuePlayer';
import { configStore } from '../../src/app/store';
import { actions } from '../../src/core/actions';
import { TarvoAudio } from '../../src/device/audio/TarvoAudio';

/**
 * A page that tests open instead of the app. It records a run as fast as the app's real store and storage can. In its
 * log, it says what it found at the start, and each point that is stored.
 */
const { store, whenRestored, whenStored } = configStore();
const { location, freeRun } = actions;

async function record() {
  await whenRestored;
  const run = store.getState().location.trackableRun;
  console.log(
    'found',
    JSON.stringify({ distance: run?.distance, points: run?.path.map(({ speed }) => speed) }),
  );
  const last = Number(new URLSearchParams(window.location.search).get('points') ?? Number.POSITIVE_INFINITY);
  store.dispatch(location.startTracking());
  store.dispatch(location.updateTrackableRun({ started: true }));
  for (let point = (run?.path.length ?? 0) + 1; point <= last; point++) {
    addPoint(point);
    await whenStored();
    console.log('confirmed', point);
  }
  console.log('done');
}

/** Each figure is made from the number of its point, so a change that was only half written would be noticed. */
function addPoint(point: number) {
  store.dispatch(
    location.updateTrackableRunLocation({
      location: {
        latitude: 52.5163 + point * 0.000021,
        longitude: 13.3777 + Math.sin(point / 300) * 0.004,
        speed: point,
        day_time: new Date().toISOString(),
        elevation: 34 + Math.sin(point / 500) * 12,
      },
      distance: point,
      elevationGain: 0,
    }),
  );
  store.dispatch(freeRun.setTime(point));
}

// For `voice.spec.ts`, which tests the coach's voice on this page.
Object.assign(window, { TarvoAudio });
record();
