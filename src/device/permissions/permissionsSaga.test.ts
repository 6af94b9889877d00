import { Platform } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import type { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { fire } from '@/overlays/callbackOrActions';
import { createDialogService } from '@/overlays/createDialogService';
import { type DialogOptions, GlobalDialog, setDialogHost } from '@/overlays/GlobalDialog';
import { permissions } from '@/platform/permissions';
import { phoneReports } from '../../../test/phone/analyticsModules';
import { phoneApp } from '../../../test/phone/appState';
import { phoneHealth } from '../../../test/phone/health';
import { phonePermissions } from '../../../test/phone/permissions';
import { phonePush } from '../../../test/phone/pushMessages';
import { startStore } from '../../../test/startStore';
import { permissionsSaga } from './permissionsSaga';

const { checkAndRequest, onPermissionChanged, togglePermission, tryRequestPermission, updateStatuses } =
  actions.permissions;

let screen: ReturnType<typeof showDialogs>;
let app: ReturnType<typeof startStore> | undefined;

beforeEach(() => {
  phonePermissions.reset();
  phoneHealth.reset();
  screen = showDialogs();
});
afterEach(() => {
  app?.kill();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function start(left?: Parameters<typeof startStore>[1]) {
  app = startStore(permissionsSaga, left);
  return app;
}
const runOn = (system: 'android' | 'ios', version = 34) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system);
  vi.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
};

const dialogs = {
  location: 'permissions:needToTrackLocation',
  location_always: 'permissions:locationMightNotWork',
  motion: 'permissions:needToTrackMotion',
  notifications: 'permissions:getWorkoutReminders',
};
const shows = (id?: keyof typeof dialogs) => vi.waitFor(() => expect(screen.title()).toBe(id && dialogs[id]));

describe('a list of permissions', () => {
  const startRun = actions.freeRun.start();

  it.each<{
    name: string;
    list: PermissionIds[];
    statuses?: typeof phonePermissions.statuses;
    answers: (PermissionStatus | 'dismissed')[];
    seen: PermissionIds[];
  }>([
    {
      name: 'is asked for one by one',
      list: ['location', 'location_always', 'motion'],
      answers: ['granted', 'granted', 'granted'],
      seen: ['location', 'location_always', 'motion'],
    },
    {
      name: 'leaves out the location in the background if the location itself is refused',
      list: ['location', 'location_always', 'motion'],
      answers: ['denied', 'granted'],
      seen: ['location', 'motion'],
    },
    {
      name: 'goes on when a dialog is closed without an answer',
      list: ['location', 'motion'],
      answers: ['dismissed', 'dismissed'],
      seen: ['location', 'motion'],
    },
    {
      name: 'leaves out what is already allowed, and what the phone lacks',
      list: ['location', 'motion', 'watch_health'],
      statuses: { location: 'granted', motion: 'unavailable' },
      answers: [],
      seen: [],
    },
    { name: 'goes on if there is nothing to ask', list: ['location_always'], answers: [], seen: [] },
  ])('$name', async ({ list, statuses, answers, seen }) => {
    Object.assign(phonePermissions.statuses, statuses);
    const store = start();
    store.dispatch(checkAndRequest(list, startRun));
    for (const [index, answer] of answers.entries()) {
      const id = seen[index] as keyof typeof dialogs;
      await shows(id);
      if (answer === 'dismissed') screen.pressSecondary();
      else {
        phonePermissions.answers[id] = answer;
        screen.pressPrimary();
      }
    }
    await vi.waitFor(() => expect(store.dispatchedOf(actions.freeRun.start)).toHaveLength(1));
    expect(screen.title()).toBeUndefined();
    expect(screen.isDimmed()).toBe(false);
    expect(phonePermissions.asked).toEqual(seen.filter((_id, index) => answers[index] !== 'dismissed'));
  });

  it('waits until another dialog has been answered', async () => {
    const store = start();
    GlobalDialog.open({ content: { titleKey: 'interrupted' } });
    store.dispatch(checkAndRequest(['location'], startRun));
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(screen.title()).toBe('interrupted');
    screen.pressSecondary();
    await shows('location');
  });

  it('shows a dialog only once, even if two lists ask for the same permission', async () => {
    const store = start();
    store.dispatch(checkAndRequest(['location'], startRun));
    await shows('location');
    store.dispatch(checkAndRequest(['location'], startRun));
    await new Promise((resolve) => setTimeout(resolve, 20));
    screen.pressSecondary();
    await vi.waitFor(() => expect(store.dispatchedOf(actions.freeRun.start)).toHaveLength(2));
    expect(screen.title()).toBeUndefined();
  });

  it('opens the settings if the system asks no more, and goes on with what was changed there', async () => {
    phonePermissions.statuses = { location: 'blocked' };
    const store = start();
    store.dispatch(checkAndRequest(['location', 'location_always'], startRun));
    await shows('location');
    screen.pressPrimary();
    await vi.waitFor(() => expect(phonePermissions.settingsOpened).toBe(1));
    phoneApp.goTo('background');
    phonePermissions.statuses.location = 'granted';
    expect(screen.title()).toBe(dialogs.location);
    phoneApp.goTo('active');
    await shows('location_always');
    expect(phonePermissions.asked).toEqual([]);
    expect(store.getState().permissions.statuses.location).toBe('granted');
  });

  it('names the switch for the precise location if only the rough one is allowed', async () => {
    Object.assign(phonePermissions, { statuses: { location: 'blocked' }, isLocationRough: true });
    start().dispatch(checkAndRequest(['location', 'motion']));
    await shows('location');
    expect(screen.body()).toBe('permissions:turnOnPreciseLocation');
    screen.pressSecondary();
    await shows('motion');
    expect(screen.body()).toBe('permissions:thisWillAllowToUseSteps');
  });

  it('goes on even if the phone reports its settings as open only after the person has come back', async () => {
    phonePermissions.statuses = { location: 'blocked' };
    vi.spyOn(permissions, 'openSettings').mockImplementation(async () => {
      phoneApp.goTo('background');
      phoneApp.goTo('active');
      return true;
    });
    const store = start();
    store.dispatch(checkAndRequest(['location'], startRun));
    await shows('location');
    screen.pressPrimary();
    await vi.waitFor(() => expect(store.dispatchedOf(actions.freeRun.start)).toHaveLength(1));
  });

  it('ends when the person signs out', async () => {
    const store = start();
    store.dispatch(checkAndRequest(['location', 'motion'], startRun));
    await shows('location');
    store.dispatch(actions.session.logOut());
    GlobalDialog.close(true);
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(screen.title()).toBeUndefined();
    expect(store.dispatchedOf(actions.freeRun.start)).toHaveLength(0);
    store.dispatch(checkAndRequest(['location']));
    await shows('location');
  });
});

describe('notifications', () => {
  it('are only asked for once in the life of the app', async () => {
    const store = start();
    store.dispatch(checkAndRequest(['notifications'], actions.app.setInDialogSetup(false)));
    await shows('notifications');
    // Even if the app is ended during the question, it has noted that it has asked.
    expect(store.getState().ui.introduced.asked_notifications).toBe(true);
    screen.pressSecondary();
    await shows(undefined);
    store.dispatch(checkAndRequest(['notifications'], actions.app.setInDialogSetup(false)));
    await vi.waitFor(() => expect(store.dispatchedOf(actions.app.setInDialogSetup)).toHaveLength(2));
    expect(screen.title()).toBeUndefined();
  });

  it('need no question before Android 13', async () => {
    runOn('android', 32);
    phonePermissions.statuses = { notifications: 'granted' };
    const store = start();
    store.dispatch(checkAndRequest(['notifications'], actions.app.setInDialogSetup(false)));
    await vi.waitFor(() => expect(store.dispatchedOf(actions.app.setInDialogSetup)).toHaveLength(1));
    expect(store.getState().permissions.statuses.notifications).toBe('granted');
    expect(store.getState().ui.introduced.asked_notifications).toBe(false);
  });

  it('register the phone for messages while they are allowed', async () => {
    enabledFeatures.optimove = true;
    const store = start();
    store.dispatch(onPermissionChanged('notifications', 'granted'));
    await vi.waitFor(() => expect(phonePush.isRegistered).toBe(true));
    store.dispatch(onPermissionChanged('notifications', 'blocked'));
    await vi.waitFor(() => expect(phonePush.isRegistered).toBe(false));
    enabledFeatures.optimove = false;
  });
});

describe('a single request', () => {
  it.each<[PermissionStatus]>([['granted'], ['denied'], ['limited']])(
    'passes the answer on: %s',
    async (answer) => {
      phonePermissions.answers = { camera: answer };
      const store = start();
      const onFinish = vi.fn();
      store.dispatch(tryRequestPermission('camera', onFinish));
      await vi.waitFor(() => expect(onFinish).toHaveBeenCalledExactlyOnceWith(answer));
      expect(store.getState().permissions.statuses.camera).toBe(answer);
    },
  );

  it('asks the health store', async () => {
    runOn('ios');
    const store = start();
    store.dispatch(tryRequestPermission('watch_health'));
    await vi.waitFor(() => expect(store.getState().permissions.statuses.watch_health).toBe('granted'));
  });

  it('does not close other dialogs', async () => {
    phonePermissions.answers = { camera: 'granted' };
    const store = start();
    GlobalDialog.open({ content: { titleKey: 'interrupted' } });
    store.dispatch(tryRequestPermission('camera'));
    await vi.waitFor(() => expect(store.getState().permissions.statuses.camera).toBe('granted'));
    expect(screen.title()).toBe('interrupted');
  });

  it('opens the settings after a refusal on Android, until the permission is granted there', async () => {
    runOn('android');
    phonePermissions.answers = { motion: 'denied' };
    const store = start();
    store.dispatch(tryRequestPermission('motion'));
    await vi.waitFor(() => expect(store.getState().permissions.deniedPermissions.motion).toBe(true));
    store.dispatch(tryRequestPermission('motion'));
    await vi.waitFor(() => expect(phonePermissions.settingsOpened).toBe(1));
    phonePermissions.statuses.motion = 'granted';
    store.dispatch(updateStatuses());
    await vi.waitFor(() => expect(store.getState().permissions.deniedPermissions.motion).toBe(false));
    expect(phonePermissions.asked).toEqual(['motion']);
  });

  it('says where to find the settings in a browser, which can’t open them', async () => {
    Object.assign(phonePermissions, { statuses: { location: 'blocked' }, hasSettings: false });
    const store = start();
    store.dispatch(checkAndRequest(['location'], actions.freeRun.start()));
    await shows('location');
    screen.pressPrimary();
    await vi.waitFor(() => expect(store.dispatchedOf(actions.freeRun.start)).toHaveLength(1));
    expect(store.getState().ui.alerts).toMatchObject([{ title: expect.stringContaining('site settings') }]);
  });
});

describe('the stored statuses', () => {
  it('follow the system on each refresh, and every change is reported', async () => {
    phonePermissions.statuses = { location: 'granted', camera: 'blocked', external_storage: 'unavailable' };
    phonePermissions.unreadable = ['motion'];
    const store = start();
    store.dispatch(updateStatuses());
    await vi.waitFor(() =>
      expect(store.getState().permissions.statuses).toEqual({
        location: 'granted',
        location_always: 'denied',
        motion: undefined,
        calendar: 'denied',
        camera: 'blocked',
        notifications: 'denied',
        external_storage: 'unavailable',
        watch_health: 'denied',
      }),
    );
    await vi.waitFor(() => expect(store.dispatchedOf(onPermissionChanged)).toHaveLength(4));
    expect(phoneReports).toContainEqual(['firebase.setUserProperty', 'permission_location', 'granted']);
  });

  // During the system's question, the app isn't in front. When it is back, all statuses are read anew, at the same
  // moment in which the answer arrives.
  it.each([
    ['the answer', 20, 60],
    ['the refresh', 60, 20],
  ])('report one change once when %s comes first', async (_first, answerMs, refreshMs) => {
    vi.useFakeTimers();
    const inTime = (ms: number) => () =>
      new Promise<'granted'>((resolve) => setTimeout(() => resolve('granted'), ms));
    const store = start({ permissions: { statuses: { camera: 'denied' } } });
    vi.spyOn(permissions, 'request').mockImplementation(inTime(answerMs));
    store.dispatch(tryRequestPermission('camera'));
    await vi.advanceTimersByTimeAsync(0);
    vi.spyOn(permissions, 'check').mockImplementation(inTime(refreshMs));
    store.dispatch(updateStatuses());
    await vi.advanceTimersByTimeAsync(100);
    const changes = store.dispatched.filter(onPermissionChanged.match).map(({ payload }) => payload);
    expect(changes.filter(({ permission }) => permission === 'camera')).toEqual([
      { permission: 'camera', status: 'granted' },
    ]);
  });

  it.each([
    ['granted', true],
    ['denied', false],
    // Builds without the health store say so.
    ['unavailable', true],
  ])('tell the watch whether its set-up is complete: health is %s, %s', async (health, isComplete) => {
    runOn('ios');
    phonePermissions.statuses = { location: 'granted' };
    phoneHealth.status = health;
    const store = start({ appleWatch: { appContext: { setupCompleted: !isComplete } } });
    store.dispatch(updateStatuses());
    await vi.waitFor(() => expect(store.getState().appleWatch.appContext.setupCompleted).toBe(isComplete));
  });

  it('follow a permission that is taken back while the app stays in front', async () => {
    phonePermissions.statuses = { location: 'granted' };
    const store = start({ permissions: { statuses: { location: 'granted' } } });
    phonePermissions.change({ location: 'blocked' });
    await vi.waitFor(() => expect(store.getState().permissions.statuses.location).toBe('blocked'));
  });
});

describe('a switch in the settings', () => {
  it.each<[PermissionIds, typeof phonePermissions.statuses, string]>([
    ['location', {}, 'asks location'],
    ['location', { location: 'granted' }, 'asks location_always'],
    ['location', { location: 'granted', location_always: 'blocked' }, 'settings'],
    ['location', { location: 'granted', location_always: 'granted' }, 'settings'],
    ['motion', {}, 'request'],
    ['motion', { motion: 'unavailable' }, 'request'],
    ['notifications', { notifications: 'granted' }, 'settings'],
  ])('of %s with %j: %s', async (id, statuses, expected) => {
    phonePermissions.statuses = statuses;
    const store = start({ permissions: { statuses } });
    store.dispatch(togglePermission(id));
    if (expected.startsWith('asks')) await shows(expected.slice(5) as keyof typeof dialogs);
    else if (expected === 'settings') await vi.waitFor(() => expect(phonePermissions.settingsOpened).toBe(1));
    else await vi.waitFor(() => expect(phonePermissions.asked).toEqual([id]));
  });
});

/** Stands in for the app's dialog. Tells what it says and whether it dims the screen, and presses its buttons. */
function showDialogs() {
  let options: DialogOptions = {};
  let isOpen = false;
  let isDimmed = false;
  const leave = (isForced = false) => {
    if (isForced || options.closeWithBackground !== false) isDimmed = false;
    if (!isOpen) return;
    isOpen = false;
    setTimeout(service.handleHidden, 5);
  };
  const service = createDialogService({
    draw: (drawn) => {
      options = drawn;
    },
    getDialog: () => ({
      open() {
        isOpen = true;
        isDimmed = true;
      },
      close: leave,
      isLeaving: () => false,
    }),
  });
  setDialogHost(service.host);
  return {
    title: () => (isOpen ? options.content?.titleKey : undefined),
    body: () => options.content?.bodyKey,
    isDimmed: () => isDimmed,
    pressPrimary() {
      if (options.closeOnPrimaryPress) leave();
      fire(options.onPress);
    },
    pressSecondary() {
      leave();
      fire(options.onCancel);
    },
  };
}
