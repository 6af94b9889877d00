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
/** Holds nothing at first, as a slice does that waits for a run. */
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

/** A start of the app over whatever the phone holds. */
async function start() {
  const persistence = createPersistence(
    [
      { key: 'run', blacklist: ['isLocked'] },
      { key: 'user' },
      { key: 'place' },
      { key: 'session', secure: true },
    ],
    { keptLongest: ['run'], report },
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

/** A start that storage gives no answer. */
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
  vi.useRealTimers();
});

const entryOf = (key: string) => phoneStorage.rows.filter(({ entry }) => entry === `@Strido:state/${key}`);

describe('state that survives', () => {
  it('holds nothing of somebody who has left, not in earlier rows either', async () => {
    const { store, settled, forgetPast } = await start();
    store.dispatch(user.actions.unit());
    store.dispatch(user.actions.rename('Ann'));
    await settled();
    phoneStorage.rows.push({ entry: '@Strido:state/user/set aside', number: 0, text: 'Ann, damaged' });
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

  it('holds nothing of them either when they leave while it is being written', async () => {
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

  it('comes back whole, without the fields that are not kept, and the token only from the safe', async () => {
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

  it('is a state that the app was in, whenever it is killed, and has every confirmed change', async () => {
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

  it('has a change that came while the write before it was ending', async () => {
    const { store } = await start();
    for (let turns = 0; turns < 30; turns++) {
      store.dispatch(run.actions.point(2 * turns));
      for (let turn = 0; turn < turns; turn++) await Promise.resolve();
      store.dispatch(run.actions.point(2 * turns + 1));
      await new Promise((resolve) => setTimeout(resolve));
      expect((await start()).store.getState().run.path).toHaveLength(2 * turns + 2);
    }
  });

  it('has what a slice holds that had nothing to store at first', async () => {
    const { store, settled } = await start();
    for (const action of [place.actions.leave(), place.actions.reach('Lake'), place.actions.reach('Hill')]) {
      store.dispatch(action);
      await settled();
    }
    expect((await start()).store.getState().place).toEqual({ name: 'Hill' });
  });

  it('moves a finished run in one piece', async () => {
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
  ])('loses only the slice whose entry is %s, and keeps what was there', async (_kind, damage, path) => {
    const first = await start();
    first.store.dispatch(run.actions.point(1));
    first.store.dispatch(user.actions.rename('Ada'));
    await first.settled();
    phoneStorage.rows = phoneStorage.rows.map((row) =>
      row.entry.endsWith('run') ? { ...row, text: damage(row.text) } : row,
    );
    const damaged = entryOf('run')[0]?.text;

    const second = await start();
    expect(second.store.getState()).toMatchObject({ run: { path }, user: { name: 'Ada' } });
    expect(entryOf('run/set aside').map(({ text }) => text)).toEqual([damaged]);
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

  it('loses nothing to a foreign row that reaches for what all records have in common', async () => {
    const { store, settled } = await start();
    store.dispatch(run.actions.point(1));
    await settled();
    const changes = [[['__proto__', 'isForeign'], true]];
    phoneStorage.rows.push({ entry: '@Strido:state/run', number: 9, text: JSON.stringify({ changes }) });
    expect((await start()).store.getState().run.path).toEqual([1]);
    expect({}).not.toHaveProperty('isForeign');
  });

  it('has every change but those of a slice that can not be written', async () => {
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

  it('is whole again after storage had to begin anew in mid-run', async () => {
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

  it('is given up when the app can not start with it, the run last and nothing twice', async () => {
    const first = await start();
    first.store.dispatch(run.actions.point(1));
    first.store.dispatch(user.actions.rename('Ada'));
    first.store.dispatch(session.actions.signIn());
    await first.settled();
    const outcomes: unknown[] = [];
    for (let life = 1; life <= 7; life++) {
      const { store, settled, troubles } = await start();
      const {
        run: { path },
        user: { name },
        session: { token },
      } = store.getState();
      outcomes.push([path.length, name, token]);
      store.dispatch(user.actions.unit());
      await settled();
      // The third is ended by its owner before anything is known.
      if (life !== 3) await troubles.add();
    }
    expect(outcomes).toEqual([
      [1, 'Ada', 'secret'],
      [1, 'Ada', 'secret'],
      ...Array(2).fill([1, 'nobody', 'secret']),
      ...Array(3).fill([0, 'nobody', 'secret']),
    ]);
    expect(entryOf('run/set aside')).toHaveLength(1);
  });

  it('is not given up for two failed starts with a good one between them', async () => {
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
    await second.settled();
    phoneStorage.refusesReads = () => false;
    second.store.dispatch(run.actions.point(9));
    await second.settled();
    expect((await start()).store.getState()).toMatchObject({ run: { path: [1] }, user: { name: 'Ada' } });
  });

  it('has what came after a start on a phone that was silent for longer than a start can wait', async () => {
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
    await second.settled();
    expect((await start()).store.getState()).toMatchObject({
      run: { path: [2, 3, 4] },
      user: { name: 'Ada' },
      session: { token: 'secret' },
    });
  });

  it('is waited for while nobody looks: a phone just switched on is shut until it is unlocked', async () => {
    const first = await start();
    first.store.dispatch(run.actions.point(1));
    first.store.dispatch(session.actions.signIn());
    await first.settled();

    vi.useFakeTimers();
    phoneApp.goTo('background');
    phoneStorage.refusesReads = () => true;
    const readSecret = vi.spyOn(secureStorage, 'read').mockRejectedValue(new Error('Locked'));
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

  it('is not left to the next person by an app that could not read it', async () => {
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

  it('has no session on a phone where the app is new, though the safe still holds one', async () => {
    phoneSafe.set('session', '{"token":"of the install before"}');
    expect((await start()).store.getState().session.token).toBeNull();
  });
});
