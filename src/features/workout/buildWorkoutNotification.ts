import { toastContentByType, WorkoutSectionTypes } from '@/constants/workout';
import { t } from '@/locales';
import type { WorkoutExercise } from '@/records/plan';
import type { CurrentWorkoutSection } from '@/records/workout';

/**
 * Says that an exercise is complete, and what comes next; after the last one of a section, that the section is
 * complete. The end of a section of rest has no title, so it isn't announced.
 */
export function buildWorkoutNotification(
  sections: readonly CurrentWorkoutSection[],
  sectionIndex: number,
  index: number,
): { title: string; body: string } {
  const section = sections[sectionIndex];
  const exercise = section?.data[index];
  const nextInSection = section?.data[index + 1];
  const next = nextInSection ?? sections[sectionIndex + 1]?.data[0];
  const body = next
    ? t('notifications:upNext', { name: nameOf(next) })
    : t('notifications:yourWorkoutIsFinished');
  if (exercise && nextInSection) {
    return { title: t('notifications:isComplete', { name: nameOf(exercise) }), body };
  }
  const title = toastContentByType[section?.type ?? WorkoutSectionTypes.RUNNING];
  return { title: title ? t(title) : '', body };
}

const nameOf = ({ title, name = '' }: WorkoutExercise) => title || name;
