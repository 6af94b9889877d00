/** In milliseconds. */
const longestSilence = 20_000;

/** How many pieces have come, of whichever download. */
let pieces = 0;

/**
 * Waits for a download for as long as pieces of it arrive, however slowly. The download has to call `hear` for each
 * piece, and to stop when the signal is aborted. After 20 seconds of silence it is given up: undefined if other
 * downloads still get something, an error if none does, because then there is no internet.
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
