import { FirstRunFullPicker } from '@/features/plan/firstRun/FirstRunFullPicker';
import { ReschedulePicker } from '@/features/plan/week/ReschedulePicker';
import { RunSummaryEffortPicker } from '@/features/run/summary/RunSummaryEffortPicker';
import { PersonalInformationPicker } from '@/features/settings/profile/PersonalInformationPicker';
import { AchievementTrophyShareModal } from '@/features/streaks/trophyCase/AchievementTrophyShareModal';
import type { SheetContents } from '@/overlays/sheetContents';

/** The pickers that the bottom sheet can show. They belong to features, which `src/overlays` may not import. */
export const sheetContents: Required<SheetContents> = {
  first_run_pick: () => <FirstRunFullPicker />,
  reschedule_days_picker: () => <ReschedulePicker />,
  streak_trophy: (props) => <AchievementTrophyShareModal {...props} />,
  personal_information_picker: (props) => <PersonalInformationPicker {...props} />,
  run_summary_effort: (props) => <RunSummaryEffortPicker {...props} />,
};
