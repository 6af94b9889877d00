let lastTurn: Promise<unknown> = Promise.resolve();

/** What changes the database waits for its turn: a transaction that began within another one would end it half done. */
export function inTurn(work: () => Promise<void>) {
  const turn = lastTurn.then(work);
  lastTurn = turn.catch(() => {});
  return turn;
}
