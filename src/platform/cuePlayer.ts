import {
  type AudioPlaylist,
  createAudioPlaylist,
  setAudioModeAsync,
  setIsAudioActiveAsync,
} from 'expo-audio';
import {
  cacheDirectory,
  createDownloadResumable,
  FileSystemSessionType,
  makeDirectoryAsync,
  moveAsync,
  readDirectoryAsync,
} from 'expo-file-system/legacy';
import { Platform } from 'react-native';
import { BackgroundTimerService, type TimerId } from './backgroundTimer';
import type { CuePlayer } from './cuePlayer.types';
import { whileItComes } from './whileItComes';

export type { CueList, CueReport } from './cuePlayer.types';

const folder = `${cacheDirectory}cues/`;
const draftEnding = '.part';

export const cuePlayer: CuePlayer = {
  async readFiles() {
    await makeDirectoryAsync(folder, { intermediates: true });
    return (await readDirectoryAsync(folder)).filter((name) => !name.endsWith(draftEnding));
  },

  async download(file, url) {
    const draft = folder + file + draftEnding;
    // The other kind of session never gives up on a dead connection.
    const options = { sessionType: FileSystemSessionType.FOREGROUND };
    const reply = await whileItComes((hear, signal) => {
      const download = createDownloadResumable(url, draft, options, hear);
      signal.addEventListener('abort', () => download.cancelAsync().catch(() => {}));
      return download.downloadAsync();
    });
    // The log-in page of a hotel's network comes as a success, and would be kept for ever.
    if (reply?.status !== 200 || reply.mimeType?.startsWith('text/html')) return false;
    await moveAsync({ from: draft, to: folder + file });
    return true;
  },

  play(files, report) {
    const list = createAudioPlaylist({ sources: files.map(toSource), updateInterval: 250 });
    let isPlaying = false;
    list.addListener('playlistStatusUpdate', ({ currentIndex, didJustFinish, playing }) => {
      const isCutOff = isPlaying && !playing && !didJustFinish && heard === list;
      isPlaying = playing;
      if (isCutOff || didJustFinish) noteEnd(isCutOff);
      report({ index: currentIndex, isOver: didJustFinish });
      // An iPhone stops every sound when the headphones are taken off. The coach goes on through the speaker.
      if (isCutOff && Platform.OS === 'ios') settle();
    });
    hear(list);
    return {
      add: (file) => list.add(toSource(file)),
      pause: () => silence(list),
      resume: () => hear(list),
      stop() {
        silence(list);
        list.destroy();
        list.release();
      },
    };
  },
};

const toSource = (file: string) => ({ uri: folder + file });

let heard: AudioPlaylist | undefined;

function hear(list: AudioPlaylist) {
  heard = list;
  settle();
}

function silence(list: AudioPlaylist) {
  list.pause();
  if (heard !== list) return;
  heard = undefined;
  settle();
}

let turn = Promise.resolve();
let isModeSet = false;
/** Nothing tells when a call is over. Milliseconds. */
const longestCall = 30 * 60_000;
const betweenLooks = 10_000;
/** The moment until which somebody may be on the phone. */
let callEndsBy = 0;
let nextLook: TimerId | undefined;

/**
 * Who takes the speaker in mid-word may be a caller. An iPhone says nothing to its end during a call. Android does, and
 * hands the speaker over once the call has ended.
 */
function noteEnd(isCutOff: boolean) {
  callEndsBy = isCutOff || Platform.OS === 'android' ? Date.now() + longestCall : 0;
}

/** Lowers the runner's music before a word is said, and gives it back when there is nothing more to say. */
function settle() {
  if (nextLook !== undefined) BackgroundTimerService.clearTimer(nextLook);
  nextLook = undefined;
  // After a call the system hands the speaker back to the app, which may have nothing more to say by then.
  if (!heard && Date.now() < callEndsBy)
    nextLook = BackgroundTimerService.registerTimer(betweenLooks, settle);
  turn = turn.then(async () => {
    if (!heard) return setIsAudioActiveAsync(false);
    // A video that plays on an iPhone changes the mode. Android keeps it, and each call of this could turn a phone
    // call to the loudspeaker.
    if (!isModeSet || Platform.OS === 'ios') await setAudioModeAsync(mode);
    isModeSet = true;
    await setIsAudioActiveAsync(true);
    heard?.play();
  });
  // During a phone call an iPhone has no speaker to spare.
  turn = turn.catch(() => {});
}

const mode = {
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  interruptionMode: 'duckOthers',
  allowsRecording: false,
  shouldRouteThroughEarpiece: false,
} as const;
