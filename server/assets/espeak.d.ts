/** Types for the parts that the backend uses, since the package brings none. */
declare module '@echogarden/espeak-ng-emscripten' {
  interface Speaker {
    get_samplerate(): number;
    set_voice(name: string): number;
    set_rate(wordsPerMinute: number): void;
    /** At 50, the voice is as high as it is by itself. */
    set_pitch(pitch: number): void;
    /** Calls `onSound` with one piece of the sound after the other, and returns when the whole text has been spoken. */
    synthesize(text: string, onSound: (samples: Int16Array | null) => boolean): void;
  }

  export default function load(): Promise<{ eSpeakNGWorker: new () => Speaker }>;
}
