/** What the backend uses of it: the package brings no types. */
declare module '@echogarden/espeak-ng-emscripten' {
  interface Speaker {
    get_samplerate(): number;
    set_voice(name: string): number;
    set_rate(wordsPerMinute: number): void;
    /** 50 is the voice's own. */
    set_pitch(pitch: number): void;
    /** Hands over the sound piece by piece, and returns when all is said. */
    synthesize(text: string, onSound: (samples: Int16Array | null) => boolean): void;
  }

  export default function load(): Promise<{ eSpeakNGWorker: new () => Speaker }>;
}
