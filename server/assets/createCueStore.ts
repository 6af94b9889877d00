import { languages } from '@/constants/languages';
import { findCueText } from './cueTexts';
import { isVoice, speak } from './speak';

interface CueAddress {
  language: string;
  voice: string;
  /** With its folders and its ending: "names/name_plank.mp3". */
  file: string;
}

/**
 * The coach's cues, each spoken when it is first asked for. They are WAV files in spite of their ending ".mp3": players
 * go by the content.
 */
export function createCueStore() {
  const kept = new Map<string, ReturnType<typeof speak>>();

  return async ({ language, voice, file }: CueAddress) => {
    if (!isLanguage(language) || !isVoice(voice)) return undefined;
    const [, folder = '', name = ''] = /^(.+)\/([^/]+)\.mp3$/.exec(file) ?? [];
    const text = findCueText(language, folder, name);
    if (!text) return undefined;
    const key = `${language}/${voice}/${text}`;
    const cue = kept.get(key) ?? speak({ text, language, voice });
    kept.set(key, cue);
    return cue;
  };
}

const isLanguage = (name: string): name is keyof typeof languages => Object.hasOwn(languages, name);
