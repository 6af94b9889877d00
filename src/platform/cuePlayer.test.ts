import { Platform } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

/** A phone on which music plays. An app is only heard after it has asked for the speaker. */
const phone = vi.hoisted(() => ({
  isMusicLow: false,
  sounding: new Set<string>(),
  log: [] as string[],
  /** An iPhone stops all sound when its headphones are taken off; so does its audio library. */
  takeOffHeadphones: () => {},
  sayToTheEnd: () => {},
  /** After the call, the app that had the speaker before it gets it back. */
  hangUp() {
    phone.log.push('call over');
    phone.isMusicLow = true;
  },
}));

vi.mock('expo-file-system/legacy', () => ({ cacheDirectory: '/' }));
vi.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  async setIsAudioActiveAsync(isActive: boolean) {
    await Promise.resolve();
    if (isActive !== phone.isMusicLow) phone.log.push(isActive ? 'music low' : 'music back');
    phone.isMusicLow = isActive;
    if (!isActive) phone.sounding.clear();
  },
  createAudioPlaylist({ sources }: { sources: { uri: string }[] }) {
    const name = sources.map(({ uri }) => uri.replace('/cues/', '')).join();
    const silence = () => void phone.sounding.delete(name);
    let tell = (_status: { currentIndex: number; playing: boolean; didJustFinish: boolean }) => {};
    const report = () => tell({ currentIndex: 0, playing: phone.sounding.has(name), didJustFinish: false });
    phone.takeOffHeadphones = () => {
      silence();
      report();
      report();
    };
    phone.sayToTheEnd = () => {
      silence();
      tell({ currentIndex: 0, playing: false, didJustFinish: true });
    };
    return {
      addListener(_event: string, listener: typeof tell) {
        tell = listener;
      },
      play() {
        if (!phone.isMusicLow || phone.sounding.has(name)) return;
        phone.sounding.add(name);
        phone.log.push(name);
        report();
      },
      pause() {
        silence();
        report();
      },
      destroy: () => {},
      release: silence,
    };
  },
}));

const rest = () => new Promise((resolve) => setTimeout(resolve));

/** Without the ".js", the test phone's module would be loaded in its place. */
const open = async () => (await import('./cuePlayer.js')).cuePlayer;

beforeEach(() => {
  phone.log = [];
});
afterEach(() => void vi.restoreAllMocks());

it('lowers the music once, however often one list takes the place of another', async () => {
  const player = await open();
  player.play(['never heard'], () => {}).stop();
  const first = player.play(['first'], () => {});
  await rest();
  first.stop();
  const second = player.play(['second'], () => {});
  await rest();
  second.stop();
  await rest();
  expect(phone.log).toEqual(['music low', 'first', 'second', 'music back']);
  expect([...phone.sounding]).toEqual([]);
});

it('gives the music back in a pause', async () => {
  const list = (await open()).play(['talk'], () => {});
  await rest();
  list.pause();
  await rest();
  list.resume();
  await rest();
  expect(phone.log).toEqual(['music low', 'talk', 'music back', 'music low', 'talk']);
  list.stop();
});

it('goes on through the speaker when the headphones are taken off, but not after a pause', async () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  const list = (await open()).play(['talk'], () => {});
  await rest();
  phone.takeOffHeadphones();
  await rest();
  list.pause();
  phone.takeOffHeadphones();
  await rest();
  expect(phone.log).toEqual(['music low', 'talk', 'talk', 'music back']);
  list.stop();
});

it.each([
  ['in which nothing more was said', 'ios', () => phone.takeOffHeadphones()],
  ['through which an Android phone spoke', 'android', () => phone.sayToTheEnd()],
] as const)('gives the music back after a phone call %s', async (_, system, end) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system);
  const list = (await open()).play(['talk'], () => {});
  await rest();
  vi.useFakeTimers();
  end();
  list.stop();
  await vi.advanceTimersByTimeAsync(65_000);
  phone.hangUp();
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  expect(phone.log).toEqual(['music low', 'talk', 'music back', 'call over', 'music back']);
});
