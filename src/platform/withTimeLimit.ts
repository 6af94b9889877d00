/** Fails when the work isn't done in time. Whoever started it has to end it. */
export function withTimeLimit<Result>(work: Promise<Result>, milliseconds = 20_000): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`Not done within ${milliseconds} ms`)), milliseconds);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
