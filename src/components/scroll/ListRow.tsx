import type { ListRow as Row } from './ListRow.types';

/** Phones keep a covered screen as it is. */
export const ListRow: Row = undefined;
