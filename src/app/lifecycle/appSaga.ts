import { calendarSaga } from '@/device/calendar/calendarSaga';
import { startWorkflows } from '../startWorkflows';
import { appBundleSaga } from './appBundleSaga';
import { appConfigSaga } from './appConfigSaga';
import { appLifecycleSaga } from './appLifecycleSaga';
import { appRefreshSaga } from './appRefreshSaga';
import { appSettingsSaga } from './appSettingsSaga';
import { miscAppSaga } from './miscAppSaga';

/** The app's own life: its version, its launch, its return to the front, its language and configuration. */
export function* appSaga() {
  yield* startWorkflows([
    appBundleSaga,
    appLifecycleSaga,
    appRefreshSaga,
    miscAppSaga,
    calendarSaga,
    appSettingsSaga,
    appConfigSaga,
  ]);
}
