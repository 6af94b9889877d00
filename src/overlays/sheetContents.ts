import type { ReactNode, Ref } from 'react';
import type { PickedProfileData } from '@/constants/user';
import type { WorkoutSavingTypes } from '@/constants/workout';

/** Pickers of the features that a sheet can show above its body. */
export const BottomModalSpecialContentTypes = {
  STREAK_TROPHY: 'streak_trophy',
  FIRST_RUN_PICK: 'first_run_pick',
  RUN_SUMMARY_EFFORT: 'run_summary_effort',
  PERSONAL_INFORMATION_PICKER: 'personal_information_picker',
  RESCHEDULE_DAYS_PICKER: 'reschedule_days_picker',
} as const;
export type BottomModalSpecialContentTypes =
  (typeof BottomModalSpecialContentTypes)[keyof typeof BottomModalSpecialContentTypes];

export interface ContentProps {
  streak_trophy: { goal?: number; type: string; title: string; body: string; subtitle: string };
  first_run_pick: object;
  run_summary_effort: { savingType: WorkoutSavingTypes };
  personal_information_picker: { type: PickedProfileData };
  reschedule_days_picker: object;
}

/** For a picker that saves its choice only when its sheet closes. */
export interface SheetContentHandle {
  save: () => void;
}

/** The picker that a sheet should show, and its props. */
export type SpecialContent = {
  [Type in BottomModalSpecialContentTypes]: {
    specialTopContentType: Type;
  } & (ContentProps[Type] extends Record<string, unknown>
    ? { specialContentProps: ContentProps[Type] }
    : { specialContentProps?: undefined });
}[BottomModalSpecialContentTypes];

/**
 * How each picker is drawn. The pickers belong to features, which may not be imported here, so `src/app` passes them
 * in.
 */
export type SheetContents = {
  [Type in BottomModalSpecialContentTypes]?: (
    props: ContentProps[Type] & { ref: Ref<SheetContentHandle> },
  ) => ReactNode;
};
