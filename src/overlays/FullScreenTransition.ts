import type { UnknownAction } from '@reduxjs/toolkit';

export interface TransitionHost {
  open: (text: string, action?: UnknownAction) => void;
  close: (delayed: boolean) => void;
}

let host: TransitionHost | undefined;

/**
 * A panel that covers the app while a workflow changes the screens below. `FullScreenTransitionView` draws it: without
 * that view, nothing happens.
 */
export const FullScreenTransition = {
  /**
   * Dispatches the action once the panel covers the screen. The workflow that handles the action has to close the
   * panel, even if it fails.
   */
  open: (text = '', action?: UnknownAction) => host?.open(text, action),

  /** A panel that is still rising covers the screen first. With `delayed`, it stays a little longer. */
  close: (delayed = false) => host?.close(delayed),
};

export function setTransitionHost(newHost: TransitionHost | undefined) {
  host = newHost;
}
