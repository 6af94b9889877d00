import type { WorkoutStage } from '@/records/workout';

/** Whether the exercise at this place comes before the current one. */
export const isCardBehind = (stage: WorkoutStage, index: number, section: number) =>
  section < stage.section || (section === stage.section && index < stage.index);
