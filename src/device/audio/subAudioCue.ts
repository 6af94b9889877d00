import type { TarvoLanguages } from '@/constants/languages';
import type { CueVoice } from '@/records/audio';

/** Fills the voice and the language into the address of a cue. Without a value, the placeholder stays. */
export function subAudioCue(template: string, voice?: CueVoice, locale?: TarvoLanguages): string {
  return template
    .replace('%VOICE%', (marker) => voice || marker)
    .replace('%LOCALE%', (marker) => locale || marker);
}
