import type { UnknownAction } from '@reduxjs/toolkit';

export interface TransitionHost {
  open: (text: string, action?: UnknownAction) => void;
  close: (delayed: boolean) => void;
}

let host: TransitionHost | undefined;

/** A panel that covers the app while a workflow changes the screens below. Without its view, nothing happens. */
export const FullScreenTransition = {
  /** The action is dispatched once the panel covers the screen. Its workflow closes the panel, however it ends. */
  open: (text = '', action?: UnknownAction) => host?.open(text, action),

  /** A panel that is still rising covers the screen first. */
  close: (delayed = false) => host?.close(delayed),
};

export function setTransitionHost(newHost: TransitionHost | undefined) {
  host = newHost;
}
