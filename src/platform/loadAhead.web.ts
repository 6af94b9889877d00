/** How many files are loaded at a time. A browser allows a few more, which stay free for what the person opens. */
const connections = 2;

/**
 * Loads the files of screens that haven't been opened yet, while the browser has nothing else to do. A file that fails
 * is loaded when its screen is opened.
 */
export function loadAhead(find: () => (() => Promise<unknown>)[]) {
  // In development, the server would have to build each file first.
  if (__DEV__) return;
  const rest = find().values();
  const loadInTurn = async () => {
    for (const load of rest) {
      await untilIdle();
      await load().catch(() => {});
    }
  };
  for (let connection = 0; connection < connections; connection++) loadInTurn();
}

/** Safari has no `requestIdleCallback`, so it waits a moment instead. */
const untilIdle = () =>
  new Promise<unknown>((resolve) =>
    'requestIdleCallback' in window ? requestIdleCallback(resolve) : setTimeout(resolve, 200),
  );
