import type { TarvoLanguages } from '@/constants/languages';
import type { CueVoice } from '@/records/audio';

/** The address of a cue in a voice and a language. What isn't given stays open, and some addresses have nothing open. */
export function subAudioCue(template: string, voice?: CueVoice, locale?: TarvoLanguages): string {
  return template
    .replace('%VOICE%', (marker) => voice || marker)
    .replace('%LOCALE%', (marker) => locale || marker);
}
