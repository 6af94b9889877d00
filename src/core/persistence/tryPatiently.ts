const pauses = [100, 300, 1000, 3000];

/** Storage may be busy for a while. Gives nothing when it never answers. */
export async function tryPatiently<T>(work: () => Promise<T>): Promise<T | undefined> {
  for (const pause of [...pauses, undefined]) {
    try {
      return await work();
    } catch {
      if (pause) await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return undefined;
}
