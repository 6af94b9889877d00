import { useEffect, useRef, useState } from 'react';
import { createDialogService } from './createDialogService';
import { Dialog, type DialogHandle } from './Dialog';
import { type DialogOptions, setDialogHost } from './GlobalDialog';

/** Draws the dialogs of `GlobalDialog`. */
export function GlobalDialogView() {
  const dialog = useRef<DialogHandle>(null);
  const [options, draw] = useState<DialogOptions>({});
  const [service] = useState(() => createDialogService({ draw, getDialog: () => dialog.current }));
  useEffect(() => {
    setDialogHost(service.host);
    return () => setDialogHost(undefined);
  }, [service]);
  return <Dialog {...options} ref={dialog} onHidden={service.handleHidden} />;
}
