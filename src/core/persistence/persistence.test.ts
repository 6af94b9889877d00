import { configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { phoneSafe } from '../../../test/phone/secureStorage';
import { phoneStorage } from '../../../test/phone/storage';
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
  },
});
const user = createSlice({
  name: 'user',
  initialState: { name: 'nobody', settings: { unit: 'metric', voice: true } as Record<string, unknown> },
  reducers: {
    rename: (state, { payload }: PayloadAction<string>) => ({ ...state, name: payload }),
    unit: (state) => ({ ...state, settings: { ...state.settings, unit: 'imperial' } }),
  },
});
const session = createSlice({
  name: 'session',
  initialState: { token: null as string | null },
  reducers: { signIn: () => ({ token: 'secret' }) },
});

/** A start of the app over whatever the phone holds. */
async function start() {
  const persistence = createPersistence([
    { key: 'run', blacklist: ['isLocked'] },
    { key: 'user' },
    { key: 'session', secure: true },
  ]);
  const initial = {
    run: run.getInitialState(),
    user: user.getInitialState(),
    session: session.getInitialState(),
  };
  const stored: Record<string, Plain> = await persistence.restore(initial);
  const store = configureStore({
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
    reducer: { run: run.reducer, user: user.reducer, session: session.reducer },
    preloadedState: {
      run: mergeStored(initial.run, stored.run ?? {}),
      user: mergeStored(initial.user, stored.user ?? {}),
      session: mergeStored(initial.session, stored.session ?? {}),
    },
  });
  persistence.follow(store);
  return { store, settled: persistence.settled, forgetPast: persistence.forgetPast };
}

beforeEach(() => {
  phoneStorage.reset();
  phoneSafe.clear();
  vi.useRealTimers();
});

const entryOf = (key: string) => phoneStorage.rows.filter(({ entry }) => entry === `@Strido:state/${key}`);

describe('state that survives', () => {
  it('holds nothing of somebody who has left, not in earlier rows either', async () => {
    const { store, settled, forgetPast } = await start();
    store.dispatch(user.actions.unit());
    store.dispatch(user.actions.rename('Ann'));
    await settled();
    forgetPast();
    store.dispatch(user.actions.rename('nobody'));
    await settled();
    expect(JSON.stringify(phoneStorage.rows)).not.toContain('Ann');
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

  it('is not written over by an app that could not read it', async () => {
    const first = await start();
    first.store.dispatch(run.actions.point(1));
    await first.settled();

    vi.useFakeTimers();
    phoneStorage.refusesReads = (entry) => entry.endsWith('run');
    const starting = start();
    await vi.runAllTimersAsync();
    const second = await starting;
    second.store.dispatch(run.actions.point(9));
    second.store.dispatch(user.actions.rename('Ada'));
    await second.settled();
    vi.useRealTimers();

    phoneStorage.refusesReads = () => false;
    expect((await start()).store.getState()).toMatchObject({ run: { path: [1] }, user: { name: 'Ada' } });
  });

  it('is not left to the next person by an app that could not read it', async () => {
    const first = await start();
    first.store.dispatch(user.actions.rename('Ann'));
    first.store.dispatch(user.actions.unit());
    await first.settled();

    vi.useFakeTimers();
    phoneStorage.refusesReads = (entry) => entry.endsWith('user');
    const starting = start();
    await vi.runAllTimersAsync();
    const second = await starting;
    vi.useRealTimers();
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
