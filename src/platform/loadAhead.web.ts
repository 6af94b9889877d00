/** The others are left to what somebody waits for. */
const connections = 2;

/** Loads files of the app while the browser has nothing else to do. One that fails is loaded when it is needed. */
export function loadAhead(find: () => (() => Promise<unknown>)[]) {
  // The developer's server would have to build each of them.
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

/** Safari doesn't tell when it is. */
const untilIdle = () =>
  new Promise<unknown>((resolve) =>
    'requestIdleCallback' in window ? requestIdleCallback(resolve) : setTimeout(resolve, 200),
  );
