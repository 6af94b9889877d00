import type { WorkoutExercise } from '@/records/plan';
import type { CurrentWorkoutSection, WorkoutStage } from '@/records/workout';
import { CARD_HEIGHT, LINE, OPTIONAL_RUN_PADDING, SECTION_HEADER_HEIGHT } from './playerLayout';

/** An exercise, or the title of its section. */
export interface QueueRow extends WorkoutStage {
  stageName: CurrentWorkoutSection['stageName'];
  exercise?: WorkoutExercise;
  /** In points, from the top of the list. */
  top: number;
  height: number;
}

/** Every row tells where it is, so that the list finds it without drawing those before. One card may be a taller one. */
export function listQueueRows(
  sections: readonly CurrentWorkoutSection[] = [],
  tall?: WorkoutStage,
): QueueRow[] {
  let top = 0;
  const place = (height: number) => {
    const row = { top, height };
    top += height;
    return row;
  };
  return sections.flatMap(({ data, stageName, index: section }) => [
    { stageName, section, index: -1, ...place(SECTION_HEADER_HEIGHT) },
    ...data.map((exercise, index) => {
      const isTall = tall?.section === section && tall.index === index;
      const height = CARD_HEIGHT + LINE + (isTall ? OPTIONAL_RUN_PADDING : 0);
      return { stageName, section, index, exercise, ...place(height) };
    }),
  ]);
}
