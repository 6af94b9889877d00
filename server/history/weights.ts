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
    /** Stores a weight. The newest one is also the weight in the client's profile. */
    log: (code: string, row: WeightRow) => {
      const clients = clientsOf(context);
      table.set(`${code}/${row.date}`, row);
      const [newest = row] = newestFirst(code);
      if (clients.get(code)?.profile) clients.updateProfile(code, { weight: newest.weight });
    },
  };
}
