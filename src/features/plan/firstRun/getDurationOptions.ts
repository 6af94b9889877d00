import { firstRunTimeOptions } from '@/constants/workout';
import { formatMinutesFromSeconds } from '@/utils/durations';

/** How long the first run may be, for a sheet to choose from. */
export const getDurationOptions = () =>
  firstRunTimeOptions.map((seconds) => ({ key: seconds, label: formatMinutesFromSeconds(seconds) }));
