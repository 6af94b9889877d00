import { type PropsWithChildren, useEffect, useState } from 'react';

/** Shows nothing until what it waits for is there: no screen may act on a state that isn't restored yet. */
export function Gate({ opensAfter, children }: PropsWithChildren<{ opensAfter: Promise<unknown> }>) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    opensAfter.then(() => setOpen(true));
  }, [opensAfter]);
  return isOpen ? children : null;
}
