import type { RunningSplit, Split } from '@/records/run';

export const prepareRunningSplit = ({ distance = 0, speedMS = 0 }: Partial<Split> = {}): RunningSplit => ({
  distance,
  pace: String(speedMS),
});
