import { type PropsWithChildren, useEffect, useState } from 'react';
import { Analytics } from '@/analytics/Analytics';

/**
 * Shows nothing until what it waits for is there: no screen may act on a state that isn't restored yet. It opens
 * when that fails, too, or the app would stay blank.
 */
export function Gate({ opensAfter, children }: PropsWithChildren<{ opensAfter: Promise<unknown> }>) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    opensAfter.catch(Analytics.maybeReportException).then(() => setOpen(true));
  }, [opensAfter]);
  return isOpen ? children : null;
}
