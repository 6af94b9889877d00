import { FirstRunFullPicker } from '@/features/plan/firstRun/FirstRunFullPicker';
import { ReschedulePicker } from '@/features/plan/week/ReschedulePicker';
import { RunSummaryEffortPicker } from '@/features/run/summary/RunSummaryEffortPicker';
import { PersonalInformationPicker } from '@/features/settings/profile/PersonalInformationPicker';
import { AchievementTrophyShareModal } from '@/features/streaks/trophyCase/AchievementTrophyShareModal';
import type { SheetContents } from '@/overlays/sheetContents';

/** The pickers of the features, for the bottom sheet that lies below them. */
export const sheetContents: SheetContents = {
  first_run_pick: () => <FirstRunFullPicker />,
  reschedule_days_picker: () => <ReschedulePicker />,
  streak_trophy: (props) => <AchievementTrophyShareModal {...props} />,
  personal_information_picker: (props) => <PersonalInformationPicker {...props} />,
  run_summary_effort: (props) => <RunSummaryEffortPicker {...props} />,
};
