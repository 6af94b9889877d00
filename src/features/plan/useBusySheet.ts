import { useEffect, useRef } from 'react';
import { BottomModal, type BottomModalOptions, type OpenSheet } from '@/overlays/BottomModal';

/** Opens a question whose buttons rest while the plan is being changed, whichever sheet asked for that. */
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
