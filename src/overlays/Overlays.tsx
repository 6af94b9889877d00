import { type ReactNode, useState } from 'react';
import { AlertReach } from './AlertReach';
import { AppUpdateModal } from './AppUpdateModal';
import { BottomModalView } from './BottomModalView';
import { ErrorAlert } from './ErrorAlert';
import { FullScreenTransitionView } from './FullScreenTransitionView';
import { GlobalDialogView } from './GlobalDialogView';
import { GlobalSpinner } from './GlobalSpinner';
import { CoveredScreens } from './ModalLayer';
import type { SheetContents } from './sheetContents';

interface OverlaysProps {
  /** The pickers that a bottom sheet can show. */
  sheetContents?: SheetContents;
  /** The screens. */
  children: ReactNode;
}

/** The screens, and above them what any workflow can open. Each of these lies over those that stand before it here. */
export function Overlays({ sheetContents, children }: OverlaysProps) {
  const [alertReach, setAlertReach] = useState(0);
  return (
    <AlertReach value={alertReach}>
      <CoveredScreens>{children}</CoveredScreens>
      <ErrorAlert onReach={setAlertReach} />
      <GlobalDialogView />
      <AppUpdateModal />
      <FullScreenTransitionView />
      <BottomModalView contents={sheetContents} />
      <GlobalSpinner />
    </AlertReach>
  );
}
