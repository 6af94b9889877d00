import { describe, expect, it } from 'vitest';
import { createDialogService } from './createDialogService';
import type { DialogOptions } from './GlobalDialog';

/** Starts the service with a dialog that leaves when it is closed. It has gone when the test calls `handleGone`. */
function start() {
  const log: string[] = [];
  let shown: string | undefined;
  let isLeaving = false;
  const service = createDialogService({
    draw: ({ content }) => {
      shown = content?.titleKey;
    },
    getDialog: () => ({
      open: () => log.push(`+${shown}`),
      close: () => {
        isLeaving = true;
      },
      isLeaving: () => isLeaving,
    }),
  });
  const handleGone = () => {
    isLeaving = false;
    service.handleHidden();
  };
  const open = (name: string, options: DialogOptions = {}) =>
    service.host.open({ content: { titleKey: name }, onHidden: () => log.push(`-${name}`), ...options });
  return { ...service.host, open, handleGone, log };
}

const patient = { waitsForOthers: true };

describe('the dialogs of several workflows', () => {
  it('take the place of each other, but one with `waitsForOthers` comes back after them', () => {
    const { open, close, handleGone, log } = start();
    open('location', patient);
    open('workout');
    open('free run');
    open('motion', patient);
    expect(log).toEqual(['+location', '+workout', '+free run']);
    for (let step = 0; step < 3; step++) {
      close(false);
      handleGone();
    }
    expect(log.slice(3)).toEqual(['-free run', '+location', '-location', '+motion', '-motion']);
  });

  it('are closed only by the workflow that opened them', () => {
    const { open, handleGone, log } = start();
    const first = open('workout');
    const waiting = open('location', patient);
    open('free run');
    first.close();
    waiting.close();
    waiting.close();
    handleGone();
    expect(log).toEqual(['+workout', '+free run', '-location', '-free run']);
  });

  it('are all closed at sign-out, even those that wait', () => {
    const { open, close, handleGone, log } = start();
    open('workout');
    open('location', patient);
    close(true);
    handleGone();
    expect(log).toEqual(['+workout', '-workout']);
  });

  it('do nothing more after `clear`, but the next one still does', () => {
    const { open, close, clear, handleGone, log } = start();
    open('watch');
    close(false);
    open('workout');
    clear();
    handleGone();
    clear();
    close(false);
    handleGone();
    expect(log).toEqual(['+watch', '+workout', '-workout']);
  });

  it('come before those that wait, if another dialog has opened them as it left', () => {
    const { open, close, handleGone, log } = start();
    open('motion', { onHidden: () => open('location') });
    open('watch', patient);
    close(false);
    handleGone();
    close(false);
    handleGone();
    expect(log).toEqual(['+motion', '+location', '-location', '+watch']);
  });
});
