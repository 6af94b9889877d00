import { type Buffer, buffers, eventChannel } from 'redux-saga';
import { type SagaGenerator, take } from 'typed-redux-saga';
import { endingFailures } from './endingFailures';

/**
 * A workflow that passes the phone's reports on to the worker, one after the other, for as long as the app runs. If the
 * worker fails at one report, it still gets the next ones.
 */
export const followReports = <Report>(
  listen: (report: (value: Report) => void) => () => void,
  worker: (report: Report) => SagaGenerator<void>,
  /** By default, reports that come while the worker is busy wait for their turn. */
  buffer: Buffer<{ value: Report }> = buffers.expanding(),
) =>
  function* (): SagaGenerator<void> {
    const reports = eventChannel<{ value: Report }>((emit) => listen((value) => emit({ value })), buffer);
    try {
      while (true) {
        const { value } = yield* take(reports);
        yield* endingFailures(worker)(value);
      }
    } finally {
      reports.close();
    }
  };
