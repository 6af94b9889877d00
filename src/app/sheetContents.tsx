import { RunSummaryEffortPicker } from '@/features/run/summary/RunSummaryEffortPicker';
import type { SheetContents } from '@/overlays/sheetContents';

/** The pickers of the features, for the bottom sheet that lies below them. */
export const sheetContents: SheetContents = {
  run_summary_effort: (props) => <RunSummaryEffortPicker {...props} />,
};
