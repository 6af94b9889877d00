import { type Buffer, buffers, eventChannel } from 'redux-saga';
import { type SagaGenerator, take } from 'typed-redux-saga';
import { endingFailures } from './endingFailures';

/**
 * A workflow that hands what the phone reports to the worker, one report at a time, for the life of the app. A report
 * that fails takes none of the later ones with it.
 */
export const followReports = <Report>(
  listen: (report: (value: Report) => void) => () => void,
  worker: (report: Report) => SagaGenerator<void>,
  /** By default all that comes while the worker is busy waits for its turn. */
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
