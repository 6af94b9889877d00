import { configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { StorageBegunAnew } from '@/platform/StorageBegunAnew';
import type { Row } from '@/platform/storage.types';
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
const onNothingStored = vi.fn();

/** A start of the app over whatever the phone holds. */
async function start(version = '1.0.0') {
  const persistence = createPersistence(
    [
      { key: 'run', blacklist: ['isLocked'] },
      { key: 'user' },
      { key: 'place' },
      { key: 'session', secure: true },
    ],
    { keptLongest: ['run'], version, report, onNothingStored },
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
  onNothingStored.mockClear();
  vi.useRealTimers();
});

const entryOf = (key: string) => phoneStorage.rows.filter(({ entry }) => entry === `@Strido:state/${key}`);

describe('state that survives', () => {
  it('holds nothing of somebody who has left, not in earlier rows either', async () => {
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

  it('is told of once when storage keeps refusing it, and confirmed when it has landed in the end', async () => {
    const { store, confirmed } = await start();
    vi.useFakeTimers();
    const onConfirmed = vi.fn();
    for (const seconds of [2, 60, 60]) {
      phoneStorage.refusesWrites = true;
      store.dispatch(run.actions.point(seconds));
      confirmed().then(onConfirmed);
      await vi.advanceTimersByTimeAsync(seconds * 1000);
      expect(onConfirmed).not.toHaveBeenCalled();
      expect(onNothingStored).toHaveBeenCalledTimes(seconds > 2 ? 1 : 0);
      phoneStorage.refusesWrites = false;
      await vi.advanceTimersByTimeAsync(1000);
      expect(onConfirmed).toHaveBeenCalledOnce();
      onConfirmed.mockClear();
    }
    expect(report).toHaveBeenCalledExactlyOnceWith(new Error('The storage is full'));
    await confirmed();
    expect((await start()).store.getState().run.path).toEqual([2, 60, 60]);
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

  const outline = (state: { run: { path: number[] }; user: { name: string } }) =>
    `${state.run.path.length} ${state.user.name}`;

  /** Starts that break, but for those ended by their owner before anything is known. Gives what each has found. */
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

  it('is given up when the app can not start with it, and a run comes back when that was not it', async () => {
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
    ['has stood since, so that all but the run is newer', true, 'nobody'],
    ['has never stood since', false, 'Ada'],
  ])('is tried once more by the next version of an app that %s', async (_, hasStood, name) => {
    await leaveRun();
    await breakStarts(3);
    const last = await start();
    expect(last.store.getState().run.path).toEqual([]);
    if (hasStood) await last.troubles.end();
    expect((await start()).store.getState().run.path).toEqual([]);

    const found = await breakStarts(5, { version: '1.0.1' });
    expect(found).toEqual([`1 ${name}`, `1 ${name}`, '1 nobody', '0 nobody', '1 nobody']);
  });

  it('takes no newer run’s place, and waits until that one is gone', async () => {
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
    // Troubles without any run leave the one alone that was set aside.
    await breakStarts(5, { version: '1.0.1' });
    expect((await start('1.0.2')).store.getState().run.path).toEqual([1, 2]);
  });

  it('is whole after a kill at any moment of these steps', async () => {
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

  /** Their rows held nothing but their number: one for each failed start, and one for each step. */
  it.each([1, 2, 3, 4, 5, 9])(
    'comes back from an earlier version that had noted %i troubles',
    async (count) => {
      await leaveRun();
      const isSetAside = ({ entry }: Row) =>
        (count > 2 && entry.endsWith('user')) || (count > 4 && entry.endsWith('run'));
      phoneStorage.rows = [
        ...phoneStorage.rows
          .filter(({ entry }) => entry !== '@Strido:state')
          .map((row) => (isSetAside(row) ? { ...row, entry: `${row.entry}/set aside` } : row)),
        ...Array.from({ length: count }, (_, index) => ({
          entry: '@Strido:state',
          number: index + 1,
          text: '{}',
        })),
      ];
      expect(await breakStarts(3)).toEqual(['1 Ada', '1 Ada', '1 nobody']);
    },
  );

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
    expect(await second.confirmed()).toBe(false);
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
    expect(await second.confirmed()).toBe(true);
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
