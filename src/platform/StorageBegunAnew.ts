/**
 * The database was damaged or deleted, and an empty one has taken its place. The batch wasn't written, and earlier rows
 * may be lost: the caller has to write everything again.
 */
export class StorageBegunAnew extends Error {}
