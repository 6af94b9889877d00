/** Nothing of a batch has landed, and earlier rows may be gone: whatever is to stay has to be written whole. */
export class StorageBegunAnew extends Error {}
