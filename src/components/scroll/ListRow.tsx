import type { ListRow as Row } from './ListRow.types';

/** Only browsers need one: see `ListRow.web.tsx`. */
export const ListRow: Row = undefined;
