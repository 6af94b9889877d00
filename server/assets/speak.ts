import type { TarvoLanguages } from '@/constants/languages';

export interface Speech {
  text: string;
  language: TarvoLanguages;
  voice: Voice;
}

/** The app's voices, and the variant of the synthesizer's voice that speaks for each. */
const voices = {
  female: { variant: 'f2', pitch: 55 },
  norvale: { variant: 'm3', pitch: 45 },
} as const;
export type Voice = keyof typeof voices;

export const isVoice = (name: string): name is Voice => Object.hasOwn(voices, name);

const accents: Partial<Record<TarvoLanguages, string>> = { en: 'en-us' };

/**
 * The synthesizer takes a while to load, and the backend is mostly used without sound. So it is loaded for the first
 * sentence.
 */
let loading: ReturnType<typeof load> | undefined;

async function load() {
  const { default: loadSynthesizer } = await import('@echogarden/espeak-ng-emscripten');
  const { eSpeakNGWorker: Speaker } = await loadSynthesizer();
  return new Speaker();
}

/** Speaks a text. Returns a WAV file. */
export async function speak({ text, language, voice }: Speech) {
  loading ??= load();
  const speaker = await loading;
  const { variant, pitch } = voices[voice];
  speaker.set_voice(`${accents[language] ?? language}+${variant}`);
  speaker.set_rate(160);
  speaker.set_pitch(pitch);
  const pieces: Int16Array[] = [];
  speaker.synthesize(text, (samples) => {
    if (samples) pieces.push(samples);
    return false;
  });
  return createWave(pieces, speaker.get_samplerate());
}

function createWave(pieces: readonly Int16Array[], rate: number) {
  const sound = Buffer.concat(pieces.map(({ buffer }) => Buffer.from(buffer)));
  const head = Buffer.alloc(44);
  head.write('RIFF', 0);
  head.writeUInt32LE(36 + sound.length, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(rate, 24);
  head.writeUInt32LE(rate * 2, 28);
  head.writeUInt16LE(2, 32);
  head.writeUInt16LE(16, 34);
  head.write('data', 36);
  head.writeUInt32LE(sound.length, 40);
  return Buffer.concat([head, sound]);
}
