import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { changeBaseUrl } from '@/api/apiClient';
import { config } from '@/config/config';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import type { CurrentWorkout } from '@/records/workout';
import { signUp } from '../../server/testing/signUp';
import { startBackend } from '../../server/testing/startBackend';
import { configStore } from './store';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
  changeBaseUrl(backend.url);
});
afterAll(() => backend.close());

const workout: CurrentWorkout = {
  attributes: { name: 'Long run', device: 'app', mode: 'outdoor' },
  workout: [],
  status: 'pending',
  activityType: 'planRun',
  runType: 'run',
  length: 0,
  isCompleted: false,
};

async function startApp() {
  const app = configStore();
  dispatchService.register(app.store);
  await app.whenRestored;
  app.store.dispatch(actions.app.onMount());
  return app;
}

it('comes back after a kill: signed in, up to date, and with the interrupted workout on offer', async () => {
  const open = vi.spyOn(GlobalDialog, 'open');
  const { idToken, refreshToken, code } = await signUp(backend.url, 'ann@example.org');
  const first = await startApp();
  first.store.dispatch(actions.session.setSessionToken(idToken, refreshToken));
  first.store.dispatch(actions.workouts.setCurrentWorkout(workout));
  await first.whenStored();

  const { store } = await startApp();
  expect(store.getState().app).toMatchObject({ isNewInstall: false, bundleVersion: config.BUNDLE_VERSION });
  store.dispatch(actions.app.setLaunched(true));
  expect(open).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ onPress: actions.workouts.recover() }),
  );
  await vi.waitFor(() => expect(store.getState().user.userInfo).toMatchObject({ code, height: 168 }));
});
