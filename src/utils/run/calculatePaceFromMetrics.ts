/** Metres per second over the whole way; the fallback for somebody who spent no time or came nowhere. */
export const calculatePaceFromMetrics = (seconds: number, distance: number, fallback = 0) =>
  seconds && distance ? distance / seconds : fallback;
