import type { SagaGenerator } from 'typed-redux-saga';
import { followReports } from '@/core/workflows/followReports';
import { watchLink } from '@/platform/watchLink';
import type { WatchReports } from '@/platform/watchLink.types';

/** A workflow that hands what the watch reports to the worker. Without a watch link it ends at once. */
export const followWatch = <Name extends keyof WatchReports>(
  name: Name,
  worker: (report: WatchReports[Name]) => SagaGenerator<void>,
) => followReports<WatchReports[Name]>((report) => watchLink?.onReport(name, report) ?? (() => {}), worker);
