/** In milliseconds. */
const longestSilence = 20_000;

/** How many pieces have come, of whichever download. */
let pieces = 0;

/**
 * Waits for a download as long as something comes of it, however slowly: it calls `hear` for each piece, and ends with
 * the signal. Undefined when nothing more has come of this one alone. When nothing comes of any, there is no internet,
 * and it fails.
 */
export function whileItComes<Result>(
  download: (hear: () => void, signal: AbortSignal) => Promise<Result>,
): Promise<Result | undefined> {
  const end = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const work = new Promise<Result | undefined>((resolve, reject) => {
    const wait = () => {
      const known = pieces;
      clearTimeout(timer);
      timer = setTimeout(() => {
        if (pieces > known) resolve(undefined);
        else reject(new Error('Nothing comes any more'));
      }, longestSilence);
    };
    const hear = () => {
      pieces += 1;
      wait();
    };
    wait();
    download(hear, end.signal).then(resolve, reject);
  });
  return work.finally(() => {
    clearTimeout(timer);
    end.abort();
  });
}
