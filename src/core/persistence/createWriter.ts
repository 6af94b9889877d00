const pauseAfterFailure = 1000;
/** Milliseconds. If storage refuses for longer than this, the phone isn't just busy. */
const longestRefusal = 5000;

/**
 * Runs `work` after changes: once for all that come in the same moment, once more for those that come while it runs,
 * and again after each failure.
 */
export function createWriter(
  work: () => Promise<void>,
  onFailure: (error: unknown, isLasting: boolean) => void,
) {
  let isBehind = false;
  let writing: Promise<void> | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;
  /** The moment since which every attempt has failed. */
  let refusedSince: number | undefined;
  const whenConfirmed: (() => void)[] = [];

  function write() {
    isBehind = true;
    writing ??= writeUntilDone().catch((error) => {
      refusedSince ??= Date.now();
      onFailure(error, Date.now() - refusedSince >= longestRefusal);
      retry = setTimeout(write, pauseAfterFailure);
    });
  }

  async function writeUntilDone() {
    // Waits until all actions of this moment are done, to write them together. Not with a timer, because those stand
    // still behind a locked screen.
    await Promise.resolve();
    clearTimeout(retry);
    try {
      while (isBehind) {
        isBehind = false;
        await work();
      }
      refusedSince = undefined;
      for (const confirm of whenConfirmed.splice(0)) confirm();
    } finally {
      // This has to happen as soon as the loop ends. A change that came in between would take the write for unfinished,
      // and would have to wait for the next change to be written.
      writing = undefined;
    }
  }

  return {
    write,
    /** Resolves when everything up to now is written, or has been refused. */
    async settled() {
      await writing;
    },
    /** Resolves when everything up to now is written, even if storage refuses it several times before. */
    async confirmed() {
      if (writing || refusedSince) await new Promise<void>((confirm) => whenConfirmed.push(confirm));
    },
  };
}
