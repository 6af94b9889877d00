import { useEffect, useRef } from 'react';
import { BottomModal, type BottomModalOptions, type OpenSheet } from '@/overlays/BottomModal';

/**
 * Opens a sheet that asks something. While the plan is being changed, its buttons can't be pressed, even if another
 * sheet has asked for the change.
 */
export function useBusySheet(isBusy: boolean) {
  const sheet = useRef<OpenSheet>(undefined);
  useEffect(() => sheet.current?.setLoading(isBusy), [isBusy]);
  return (options: BottomModalOptions): OpenSheet => {
    const opened = BottomModal.open(options);
    sheet.current = opened;
    opened.setLoading(isBusy);
    return opened;
  };
}
