/** The address of a cue in a voice and a language. What isn't given stays open, and some addresses have nothing open. */
export function subAudioCue(template: string, voice?: string, locale?: string): string {
  return template
    .replace('%VOICE%', (marker) => voice || marker)
    .replace('%LOCALE%', (marker) => locale || marker);
}
