/** Nothing to do: phones give the focus back by themselves. */
export const useReturningFocus = () => {};
