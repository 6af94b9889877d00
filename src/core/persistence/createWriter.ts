const pauseAfterFailure = 1000;
/** Milliseconds for which a phone may just be busy. */
const longestRefusal = 5000;

/**
 * Runs the work after every change: once for all that came in one moment, or while it ran, and again whenever it has
 * failed.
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
    // The actions of one moment land together. No timer: those stand still behind a locked screen.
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
      // Here and not a moment later, or a change that comes in between would wait for the next one.
      writing = undefined;
    }
  }

  return {
    write,
    /** Resolves when everything up to now is written, or has been refused. */
    async settled() {
      await writing;
    },
    /** Resolves when everything up to now is written, however often it is refused before. */
    async confirmed() {
      if (writing || refusedSince) await new Promise<void>((confirm) => whenConfirmed.push(confirm));
    },
  };
}
