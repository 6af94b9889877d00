import { buffers, eventChannel } from 'redux-saga';
import { call, type SagaGenerator, take } from 'typed-redux-saga';
import { watchLink } from '@/platform/watchLink';
import type { WatchReports } from '@/platform/watchLink.types';
import { endingFailures } from './endingFailures';

/** A workflow that hands what the watch reports to the worker, one report at a time, for the life of the app. */
export const followWatch = <Name extends keyof WatchReports>(
  name: Name,
  worker: (report: WatchReports[Name]) => SagaGenerator<void>,
) =>
  function* () {
    const link = watchLink;
    if (!link) return;
    const reports = eventChannel<{ report: WatchReports[Name] }>(
      (emit) => link.onReport(name, (report) => emit({ report })),
      buffers.expanding(),
    );
    try {
      while (true) {
        const { report } = yield* take(reports);
        yield* call(endingFailures(worker), report);
      }
    } finally {
      reports.close();
    }
  };
