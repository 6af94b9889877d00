import type { BackendContext } from '../frame/context';
import { clientsOf } from '../session/clients';

/** Kilograms on one day, "yyyy-MM-dd". A day has one weight. */
export interface WeightRow {
  weight: number;
  date: string;
}

export function weightsOf(context: Pick<BackendContext, 'store'>) {
  const table = context.store.table<WeightRow>('weights');
  const newestFirst = (code: string) => table.all(code).sort((a, b) => b.date.localeCompare(a.date));
  return {
    newestFirst,
    /**
     * Dates the weight from the questionnaire. On which day somebody has answered it is known only when the app has told
     * their time zone.
     */
    dateFirst: (code: string, date: string) => {
      const [first, ...others] = table.all(code);
      if (!first || others.length > 0) return;
      table.delete(`${code}/${first.date}`);
      table.set(`${code}/${date}`, { ...first, date });
    },
    /**
     * Stores a weight. In the client's profile, the newest one is the weight, and that of the oldest day the starting
     * weight.
     */
    log: (code: string, row: WeightRow) => {
      const clients = clientsOf(context);
      table.set(`${code}/${row.date}`, row);
      const log = newestFirst(code);
      if (!clients.get(code)?.profile) return;
      clients.updateProfile(code, { weight: log[0]?.weight, starting_weight: log.at(-1)?.weight });
    },
  };
}
