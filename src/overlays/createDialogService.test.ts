import { describe, expect, it } from 'vitest';
import { createDialogService } from './createDialogService';
import type { DialogOptions } from './GlobalDialog';

/** The services of a dialog that leaves when it is told to, and has gone when the test says so. */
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
  it('change places on the screen, but one that waits for others is never lost', () => {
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

  it('are closed by their own workflows alone', () => {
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

  it('are all taken away at sign-out', () => {
    const { open, close, handleGone, log } = start();
    open('workout');
    open('location', patient);
    close(true);
    handleGone();
    expect(log).toEqual(['+workout', '-workout']);
  });

  it('take back what was to follow, without touching the next one', () => {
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

  it('follow one another over the same background before those that wait', () => {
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
