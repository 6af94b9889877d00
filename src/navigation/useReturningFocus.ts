/** Phones do it by themselves. */
export const useReturningFocus = () => {};
