import { toastContentByType, WorkoutSectionTypes } from '@/constants/workout';
import { t } from '@/locales';
import type { WorkoutExercise } from '@/records/plan';
import type { CurrentWorkoutSection } from '@/records/workout';

/**
 * Says that an exercise is complete, and what comes next; after the last one of a section, that the section is
 * complete. At the end of a section of rest there is nothing to say: both texts are empty.
 */
export function buildWorkoutNotification(
  sections: readonly CurrentWorkoutSection[],
  sectionIndex: number,
  index: number,
): { title: string; body: string } {
  const section = sections[sectionIndex];
  const exercise = section?.data[index];
  const next = section?.data[index + 1];
  if (exercise && next) {
    return {
      title: t('notifications:isComplete', { name: nameOf(exercise) }),
      body: t('notifications:upNext', { name: nameOf(next) }),
    };
  }
  const { title, body } = toastContentByType[section?.type ?? WorkoutSectionTypes.RUNNING];
  const isLast = sectionIndex + 1 >= sections.length;
  const outlook = isLast ? 'notifications:yourWorkoutIsFinished' : body;
  return { title: title ? t(title) : '', body: outlook ? t(outlook) : '' };
}

const nameOf = ({ title, name = '' }: WorkoutExercise) => title || name;
