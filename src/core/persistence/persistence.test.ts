import { configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { StorageBegunAnew } from '@/platform/StorageBegunAnew';
import { phoneApp } from '../../../test/phone/appState';
import { phoneSafe, secureStorage } from '../../../test/phone/secureStorage';
import { phoneStorage, storage } from '../../../test/phone/storage';
import type { Plain } from './changes';
import { mergeStored } from './mergeStored';
import { createPersistence } from './persistence';

const run = createSlice({
  name: 'run',
  initialState: { path: [] as number[], result: null as number[] | null, isLocked: false },
  reducers: {
    point: (state, { payload }: PayloadAction<number>) => {
      state.path.push(payload);
    },
    lock: (state) => ({ ...state, isLocked: true }),
    finish: (state) => ({ ...state, path: [], result: state.path }),
    clear: (state) => ({ ...state, path: [], result: null }),
  },
});
const user = createSlice({
  name: 'user',
  initialState: { name: 'nobody', settings: { unit: 'metric', voice: true } as Record<string, unknown> },
  reducers: {
    rename: (state, { payload }: PayloadAction<string>) => ({ ...state, name: payload }),
    set: (state, { payload }: PayloadAction<unknown>) => ({
      ...state,
      settings: { ...state.settings, any: payload },
    }),
    unit: (state) => ({ ...state, settings: { ...state.settings, unit: 'imperial' } }),
  },
});
/** A slice that is empty at first, as some are until a run begins. */
const place = createSlice({
  name: 'place',
  initialState: { name: undefined } as { name?: string },
  reducers: {
    leave: () => ({ name: undefined }),
    reach: (_state, { payload }: PayloadAction<string>) => ({ name: payload }),
  },
});
const session = createSlice({
  name: 'session',
  initialState: { token: null as string | null },
  reducers: { signIn: () => ({ token: 'secret' }) },
});

const report = vi.fn();
const onNothingStored = vi.fn();
const onStoredAgain = vi.fn();

/** Starts the app with what the phone has stored. */
async function start(version = '1.0.0') {
  const persistence = createPersistence(
    [
      { key: 'run', blacklist: ['isLocked'] },
      { key: 'user' },
      { key: 'place' },
      { key: 'session', secure: true },
    ],
    { keptLongest: ['run'], version, report, onNothingStored, onStoredAgain },
  );
  const initial = {
    run: run.getInitialState(),
    user: user.getInitialState(),
    place: place.getInitialState(),
    session: session.getInitialState(),
  };
  const stored: Record<string, Plain> = await persistence.restore(initial);
  const store = configureStore({
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
    reducer: { run: run.reducer, user: user.reducer, place: place.reducer, session: session.reducer },
    preloadedState: {
      run: mergeStored(initial.run, stored.run ?? {}),
      user: mergeStored(initial.user, stored.user ?? {}),
      place: mergeStored(initial.place, stored.place ?? {}),
      session: mergeStored(initial.session, stored.session ?? {}),
    },
  });
  persistence.follow(store);
  return { store, ...persistence };
}

/** Starts the app while storage gives no answer, or none for some of the slices. */
async function startInSilence(isSilent = (_entry: string) => true) {
  vi.useFakeTimers();
  phoneStorage.refusesReads = isSilent;
  const starting = start();
  await vi.runAllTimersAsync();
  vi.useRealTimers();
  return starting;
}

beforeEach(() => {
  phoneStorage.reset();
  phoneSafe.clear();
  report.mockClear();
  onNothingStored.mockClear();
  onStoredAgain.mockClear();
  vi.useRealTimers();
});

const entryOf = (key: string) => phoneStorage.rows.filter(({ entry }) => entry === `@Strido:state/${key}`);

describe('the stored state', () => {
  it('holds nothing of somebody who has signed out, not even in earlier rows', async () => {
    const { store, settled, forgetPast } = await start();
    store.dispatch(user.actions.unit());
    store.dispatch(user.actions.rename('Ann'));
    await settled();
    for (const place of ['set aside', 'damaged']) {
      phoneStorage.rows.push({ entry: `@Strido:state/user/${place}`, number: 0, text: 'Ann' });
    }
    const forgetDamaged = vi.spyOn(storage, 'forgetDamaged');
    forgetPast();
    store.dispatch(user.actions.rename('nobody'));
    await settled();
    expect(JSON.stringify(phoneStorage.rows)).not.toContain('Ann');
    expect(forgetDamaged).toHaveBeenCalledOnce();
    store.dispatch(run.actions.point(1));
    await settled();
    expect((await start()).store.getState()).toMatchObject({
      run: { path: [1] },
      user: { name: 'nobody', settings: { unit: 'imperial' } },
    });
  });

  it('holds nothing of somebody who signs out while it is being written', async () => {
    for (let turns = 0; turns < 30; turns++) {
      phoneStorage.reset();
      const { store, settled, forgetPast } = await start();
      store.dispatch(user.actions.rename('Ann'));
      for (let turn = 0; turn < turns; turn++) await Promise.resolve();
      forgetPast();
      store.dispatch(user.actions.rename('nobody'));
      await settled();
      expect(JSON.stringify(phoneStorage.rows)).not.toContain('Ann');
    }
  });

  it('comes back at the next start, without the fields that are not kept, and with the token from the safe', async () => {
    const { store, settled } = await start();
    store.dispatch(run.actions.point(1));
    store.dispatch(run.actions.lock());
    store.dispatch(user.actions.unit());
    store.dispatch(session.actions.signIn());
    await settled();
    const again = (await start()).store.getState();
    expect(again.run).toEqual({ path: [1], result: null, isLocked: false });
    expect(again.user).toEqual({ name: 'nobody', settings: { unit: 'imperial', voice: true } });
    expect(again.session.token).toBe('secret');
    expect(JSON.stringify(phoneStorage.rows)).not.toContain('secret');
  });

  it('has no gap whenever the app is killed, and has every change that was confirmed', async () => {
    const { store, settled } = await start();
    let confirmed = 0;
    for (let point = 1; point <= 6000; point++) {
      store.dispatch(run.actions.point(point));
      if (point % 7 === 0) await settled().then(() => (confirmed = point));
      if (point % 599 === 0) {
        const path = (await start()).store.getState().run.path;
        expect(path.length).toBeGreaterThanOrEqual(confirmed);
        expect(path).toEqual(Array.from({ length: path.length }, (_, index) => index + 1));
      }
    }
    expect(entryOf('run').length).toBeLessThan(150);
  });

  it('has a change that came in the moment in which the write before it ended', async () => {
    const { store } = await start();
    for (let turns = 0; turns < 30; turns++) {
      store.dispatch(run.actions.point(2 * turns));
      for (let turn = 0; turn < turns; turn++) await Promise.resolve();
      store.dispatch(run.actions.point(2 * turns + 1));
      await new Promise((resolve) => setTimeout(resolve));
      expect((await start()).store.getState().run.path).toHaveLength(2 * turns + 2);
    }
  });

  it('has the content of a slice that was empty at first', async () => {
    const { store, settled } = await start();
    for (const action of [place.actions.leave(), place.actions.reach('Lake'), place.actions.reach('Hill')]) {
      store.dispatch(action);
      await settled();
    }
    expect((await start()).store.getState().place).toEqual({ name: 'Hill' });
  });

  it('has a run that was just finished either as a path or as a result, and never loses it in between', async () => {
    const { store, settled } = await start();
    store.dispatch(run.actions.point(1));
    await settled();
    phoneStorage.refusesWrites = true;
    store.dispatch(run.actions.finish());
    await settled();
    expect((await start()).store.getState().run).toMatchObject({ path: [1], result: null });
    phoneStorage.refusesWrites = false;
    store.dispatch(user.actions.rename('Ada'));
    await settled();
    expect((await start()).store.getState()).toMatchObject({
      run: { path: [], result: [1] },
      user: { name: 'Ada' },
    });
  });

  it.each([
    ['cut off', (text: string) => text.slice(0, -3), []],
    ['foreign', () => '"<html>"', []],
    ['of another form', () => '{"state":{"path":"far","result":null}}', []],
    ['without its list', () => '{"state":{"path":null,"result":null}}', []],
    ['nested without end', () => `{"state":{"path":${'['.repeat(2e5)}${']'.repeat(2e5)}}}`, []],
  ])('loses only the slice whose row is %s, and keeps a copy of that row', async (_kind, damage, path) => {
    const first = await start();
    first.store.dispatch(run.actions.point(1));
    first.store.dispatch(user.actions.rename('Ada'));
    await first.settled();
    // The rows of the run, and the app's own notes about its starts.
    phoneStorage.rows = phoneStorage.rows.map((row) =>
      /(run|state)$/.test(row.entry) ? { ...row, text: damage(row.text) } : row,
    );
    const damaged = entryOf('run')[0]?.text;

    const second = await start();
    expect(second.store.getState()).toMatchObject({ run: { path }, user: { name: 'Ada' } });
    expect(entryOf('run/damaged').map(({ text }) => text)).toEqual([damaged]);
    second.store.dispatch(run.actions.point(2));
    await second.settled();
    expect((await start()).store.getState().run.path).toEqual([2]);
  });

  it('keeps a run up to the row that is damaged', async () => {
    const { store, settled } = await start();
    for (const point of [1, 2, 3]) {
      store.dispatch(run.actions.point(point));
      await settled();
    }
    phoneStorage.rows = phoneStorage.rows.map((row) =>
      row.number === 2 ? { ...row, text: row.text.slice(0, -3) } : row,
    );
    expect((await start()).store.getState().run.path).toEqual([1, 2]);
    expect((await start()).store.getState().run.path).toEqual([1, 2]);
  });

  it('ignores a row that would change the prototype of all objects', async () => {
    const { store, settled } = await start();
    store.dispatch(run.actions.point(1));
    await settled();
    const changes = [[['__proto__', 'isForeign'], true]];
    phoneStorage.rows.push({ entry: '@Strido:state/run', number: 9, text: JSON.stringify({ changes }) });
    expect((await start()).store.getState().run.path).toEqual([1]);
    expect({}).not.toHaveProperty('isForeign');
  });

  it('has all changes except those of a slice that can not be turned into text', async () => {
    const { store, settled } = await start();
    store.dispatch(user.actions.set(1n));
    store.dispatch(run.actions.point(1));
    await settled();
    store.dispatch(user.actions.set(2n));
    store.dispatch(run.actions.point(2));
    await settled();
    expect(report).toHaveBeenCalledExactlyOnceWith(expect.any(TypeError));
    expect((await start()).store.getState().run.path).toEqual([1, 2]);
    store.dispatch(user.actions.set('text'));
    await settled();
    expect((await start()).store.getState().user.settings).toMatchObject({ any: 'text' });
  });

  it('is reported when storage keeps refusing it, and confirmed when it is written in the end', async () => {
    const { store, confirmed } = await start();
    vi.useFakeTimers();
    const onConfirmed = vi.fn();
    for (const [refusals, seconds] of [2, 60, 60].entries()) {
      phoneStorage.refusesWrites = true;
      store.dispatch(run.actions.point(seconds));
      confirmed().then(onConfirmed);
      await vi.advanceTimersByTimeAsync(seconds * 1000);
      expect(onConfirmed).not.toHaveBeenCalled();
      expect(onNothingStored).toHaveBeenCalledTimes(refusals);
      phoneStorage.refusesWrites = false;
      await vi.advanceTimersByTimeAsync(1000);
      expect(onConfirmed).toHaveBeenCalledOnce();
      expect(onStoredAgain).toHaveBeenCalledTimes(refusals);
      onConfirmed.mockClear();
    }
    expect(report.mock.calls).toEqual(Array(2).fill([new Error('The storage is full')]));
    await confirmed();
    expect((await start()).store.getState().run.path).toEqual([2, 60, 60]);
  });

  it('is complete again after the database was damaged and replaced during a run', async () => {
    const { store, settled } = await start();
    store.dispatch(user.actions.rename('Ada'));
    for (const point of [1, 2]) {
      store.dispatch(run.actions.point(point));
      await settled();
    }
    vi.spyOn(storage, 'write').mockImplementationOnce(async () => {
      phoneStorage.rows = phoneStorage.rows.filter(({ number }) => number === 0);
      throw new StorageBegunAnew();
    });
    store.dispatch(run.actions.point(3));
    await settled();
    store.dispatch(run.actions.point(4));
    await settled();
    expect((await start()).store.getState()).toMatchObject({
      run: { path: [1, 2, 3, 4] },
      user: { name: 'Ada' },
    });
  });

  const outline = (state: { run: { path: number[] }; user: { name: string } }) =>
    `${state.run.path.length} ${state.user.name}`;

  /**
   * Starts the app so many times, and lets each start fail. At the start `endedByOwner`, the person closes the app
   * before it is known to fail. Returns what each start has found in storage.
   */
  async function breakStarts(count: number, { version = '1.0.0', endedByOwner = 0 } = {}) {
    const found: string[] = [];
    for (let life = 1; life <= count; life++) {
      const { store, settled, troubles } = await start(version);
      found.push(outline(store.getState()));
      store.dispatch(user.actions.unit());
      await settled();
      if (life !== endedByOwner) await troubles.add();
    }
    return found;
  }

  async function leaveRun(length = 1) {
    const { store, settled } = await start();
    for (let point = 1; point <= length; point++) store.dispatch(run.actions.point(point));
    store.dispatch(user.actions.rename('Ada'));
    store.dispatch(session.actions.signIn());
    await settled();
  }

  it('is set aside when the app can not start with it, and a run comes back if that did not help', async () => {
    await leaveRun();
    expect(await breakStarts(8, { endedByOwner: 3 })).toEqual([
      ...Array(2).fill('1 Ada'),
      ...Array(2).fill('1 nobody'),
      '0 nobody',
      ...Array(3).fill('1 nobody'),
    ]);
    expect((await start()).store.getState().session.token).toBe('secret');
  });

  it.each([
    ['has started since, so that everything but the run is newer', true, 'nobody'],
    ['has not started properly since', false, 'Ada'],
  ])('is tried again by the next version of an app that %s', async (_, hasStood, name) => {
    await leaveRun();
    await breakStarts(3);
    const last = await start();
    expect(last.store.getState().run.path).toEqual([]);
    if (hasStood) await last.troubles.end();
    expect((await start()).store.getState().run.path).toEqual([]);

    const found = await breakStarts(5, { version: '1.0.1' });
    expect(found).toEqual([`1 ${name}`, `1 ${name}`, '1 nobody', '0 nobody', '1 nobody']);
  });

  it('does not come back in the place of a newer run, but after that one is gone', async () => {
    await leaveRun(2);
    await breakStarts(3);
    const { store, settled, troubles } = await start();
    await troubles.end();
    store.dispatch(run.actions.point(7));
    await settled();
    const second = await start('1.0.1');
    expect(second.store.getState().run.path).toEqual([7]);
    second.store.dispatch(run.actions.clear());
    await second.settled();
    // Failed starts while there is no run don't touch the one that was set aside.
    await breakStarts(5, { version: '1.0.1' });
    expect((await start('1.0.2')).store.getState().run.path).toEqual([1, 2]);
  });

  it('is complete even if the app is killed while it is set aside or put back', async () => {
    for (let landed = 0; landed < 24; landed++) {
      phoneStorage.reset();
      await leaveRun();
      const write = storage.write;
      let left = landed;
      const never = new Promise<void>(() => {});
      const landing = vi
        .spyOn(storage, 'write')
        .mockImplementation((batch) => (left-- > 0 ? write(batch) : never));
      const life = breakStarts(8);
      await Promise.race([life, new Promise((resolve) => setTimeout(resolve, 20))]);
      landing.mockRestore();
      expect((await start('1.0.1')).store.getState(), `after ${landed} writes`).toMatchObject({
        run: { path: [1] },
        user: { name: 'Ada' },
      });
    }
  });

  it('is not set aside for two failed starts with a good one between them', async () => {
    const first = await start();
    first.store.dispatch(user.actions.rename('Ada'));
    await first.settled();
    for (const isGood of [false, true, false, false]) {
      const { store, troubles } = await start();
      expect(store.getState().user.name).toBe('Ada');
      await (isGood ? troubles.end() : troubles.add());
    }
  });

  it('is not written over by an app that could not read it', async () => {
    const first = await start();
    first.store.dispatch(run.actions.point(1));
    await first.settled();

    const second = await startInSilence((entry) => entry.endsWith('run'));
    second.store.dispatch(run.actions.point(8));
    second.store.dispatch(user.actions.rename('Ada'));
    expect(await second.confirmed()).toBe(false);
    phoneStorage.refusesReads = () => false;
    second.store.dispatch(run.actions.point(9));
    await second.settled();
    expect((await start()).store.getState()).toMatchObject({ run: { path: [1] }, user: { name: 'Ada' } });
  });

  it('has the changes that were made after the app had to start without an answer from storage', async () => {
    const first = await start();
    first.store.dispatch(run.actions.point(1));
    first.store.dispatch(run.actions.clear());
    first.store.dispatch(user.actions.rename('Ada'));
    first.store.dispatch(session.actions.signIn());
    await first.settled();

    const second = await startInSilence();
    expect(report).toHaveBeenCalledOnce();
    second.store.dispatch(run.actions.point(2));
    await second.settled();
    phoneStorage.refusesReads = () => false;
    second.store.dispatch(run.actions.point(3));
    second.store.dispatch(user.actions.unit());
    await second.settled();
    second.store.dispatch(run.actions.point(4));
    expect(await second.confirmed()).toBe(true);
    expect((await start()).store.getState()).toMatchObject({
      run: { path: [2, 3, 4] },
      user: { name: 'Ada' },
      session: { token: 'secret' },
    });
  });

  it.each([
    ['refuses', () => Promise.reject(new Error('Locked'))],
    ['seems empty', async () => null],
  ])('is waited for while a phone just switched on is locked, and its safe %s', async (_, answer) => {
    const first = await start();
    first.store.dispatch(run.actions.point(1));
    first.store.dispatch(session.actions.signIn());
    await first.settled();

    vi.useFakeTimers();
    phoneApp.goTo('background');
    phoneStorage.refusesReads = () => true;
    const readSecret = vi.spyOn(secureStorage, 'read').mockImplementation(answer);
    const starting = start();
    await vi.advanceTimersByTimeAsync(3_600_000);
    phoneStorage.refusesReads = () => false;
    readSecret.mockRestore();
    phoneApp.goTo('active');
    await vi.runAllTimersAsync();
    expect((await starting).store.getState()).toMatchObject({
      run: { path: [1] },
      session: { token: 'secret' },
    });
    expect(report).not.toHaveBeenCalled();
  });

  it('is deleted at a sign-out, even if the app could not read it', async () => {
    const first = await start();
    first.store.dispatch(user.actions.rename('Ann'));
    first.store.dispatch(user.actions.unit());
    await first.settled();

    const second = await startInSilence((entry) => entry.endsWith('user'));
    phoneStorage.refusesReads = () => false;
    second.forgetPast();
    await second.settled();
    expect(JSON.stringify(phoneStorage.rows)).not.toContain('Ann');
    second.store.dispatch(user.actions.rename('Ada'));
    await second.settled();
    expect((await start()).store.getState().user.name).toBe('Ada');
  });

  it('has no session after a new installation, even if the safe still holds an old one', async () => {
    phoneSafe.set('session', '{"token":"of the install before"}');
    for (const name of ['Ada', 'Ann']) {
      const { store, settled } = await start();
      expect(store.getState().session.token).toBeNull();
      store.dispatch(user.actions.rename(name));
      await settled();
    }
  });

  it('keeps its session when everything else was set aside', async () => {
    await leaveRun();
    for (let life = 1; life <= 5; life++) await (await start()).troubles.add();
    expect((await start()).store.getState().session.token).toBe('secret');
  });
});
