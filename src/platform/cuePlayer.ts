import {
  type AudioPlaylist,
  createAudioPlaylist,
  setAudioModeAsync,
  setIsAudioActiveAsync,
} from 'expo-audio';
import {
  cacheDirectory,
  createDownloadResumable,
  documentDirectory,
  type FileSystemDownloadResult,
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

/** Android may clear the cache in mid-run. An iPhone doesn't, and would take documents into its backup. */
const folder = `${Platform.OS === 'android' ? documentDirectory : cacheDirectory}cues/`;
const draftEnding = '.part';

export const cuePlayer: CuePlayer = {
  async readFiles() {
    await makeDirectoryAsync(folder, { intermediates: true });
    return (await readDirectoryAsync(folder)).filter((name) => !name.endsWith(draftEnding));
  },

  async download(file, url) {
    const draft = folder + file + draftEnding;
    // In a background session, a download on a dead connection would never end.
    const options = { sessionType: FileSystemSessionType.FOREGROUND };
    const reply = await whileItComes((hear, signal) => {
      const download = createDownloadResumable(url, draft, options, hear);
      signal.addEventListener('abort', () => download.cancelAsync().catch(() => {}));
      return download.downloadAsync();
    });
    // A hotel's Wi-Fi answers with its log-in page and status 200. Saved as a cue, that page would stay for ever.
    if (reply?.status !== 200 || isPage(reply)) return false;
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
      // An iPhone stops every sound when the headphones are taken off. Asking for the speaker again lets the coach go
      // on.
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

/** Only iPhones name the type by itself, and servers write the header's name as they like. */
const isPage = ({ headers }: FileSystemDownloadResult) =>
  Object.values(headers).some((value) => value.startsWith('text/html'));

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
/** No phone tells an app when a call has ended. Milliseconds. */
const longestCall = 30 * 60_000;
const betweenLooks = 10_000;
/** Until this moment there may be a phone call. */
let callEndsBy = 0;
let nextLook: TimerId | undefined;

/**
 * If the coach is cut off in mid-word, it may be by a phone call. An iPhone lets no cue end during a call, so after one
 * that ended there is none. Android plays cues to their end even then, and gives the speaker back to the app after the
 * call.
 */
function noteEnd(isCutOff: boolean) {
  callEndsBy = isCutOff || Platform.OS === 'android' ? Date.now() + longestCall : 0;
}

/** Lowers the runner's music before a word is said, and gives it back when there is nothing more to say. */
function settle() {
  if (nextLook !== undefined) BackgroundTimerService.clearTimer(nextLook);
  nextLook = undefined;
  // After a call, the phone gives the speaker to the app again, and the runner's music stays quiet although the coach
  // is silent. So we look every ten seconds, and give the speaker back.
  if (!heard && Date.now() < callEndsBy)
    nextLook = BackgroundTimerService.registerTimer(betweenLooks, settle);
  turn = turn.then(async () => {
    if (!heard) return setIsAudioActiveAsync(false);
    // On an iPhone, a video changes the audio mode, so it is set each time. On Android it stays, and setting it during
    // a phone call could switch that call to the loudspeaker.
    if (!isModeSet || Platform.OS === 'ios') await setAudioModeAsync(mode);
    isModeSet = true;
    await setIsAudioActiveAsync(true);
    heard?.play();
  });
  // During a phone call an iPhone refuses the speaker.
  turn = turn.catch(() => {});
}

const mode = {
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  interruptionMode: 'duckOthers',
  allowsRecording: false,
  shouldRouteThroughEarpiece: false,
} as const;
