import { LocationModes } from '@/constants/workout';

export const getLocationMode = (useTreadmill: boolean) =>
  useTreadmill ? LocationModes.TREADMILL : LocationModes.OUTDOOR;
