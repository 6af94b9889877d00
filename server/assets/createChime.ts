import { createDice } from './createDice';

const RATE = 16_000;
const NOTE_SECONDS = 0.22;
/** A pentatonic scale from C5: any two notes sound well together. */
const scale = [523.25, 587.33, 659.25, 783.99, 880] as const;

/**
 * Three notes in place of a spoken cue, the same for the same name, as a WAV file. Players look at the
 * content, not at the name's ending.
 */
export function createChime(name: string) {
  const dice = createDice(name);
  const notes = [dice.pick(scale), dice.pick(scale), dice.pick(scale)];
  const samples = notes.flatMap((frequency) =>
    Array.from({ length: RATE * NOTE_SECONDS }, (_, index) => {
      const time = index / RATE;
      const loudness = Math.min(1, time / 0.01) * Math.exp(-time * 14);
      return Math.round(Math.sin(2 * Math.PI * frequency * time) * loudness * 12_000);
    }),
  );
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  for (const [index, sample] of samples.entries()) file.writeInt16LE(sample, 44 + index * 2);
  return file;
}
