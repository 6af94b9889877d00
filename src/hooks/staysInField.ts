/** For a button beside a field. In a browser, a press on it would first take the focus from the field. */
export const staysInField: object = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
