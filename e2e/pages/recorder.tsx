import { configStore } from '../../src/app/store';
import { actions } from '../../src/core/actions';
import { TarvoAudio } from '../../src/device/audio/TarvoAudio';

/**
 * A page for tests, in place of the app: its real store and storage record a run as fast as they can.
 * It says in its log what it found at the start, and each point that storage has confirmed.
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

/** Every figure tells which point it came with, so that a half-written change shows. */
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

// For the test of the coach's voice.
Object.assign(window, { TarvoAudio });
record();
