/** Props for a view that is drawn, but that neither the keyboard nor a screen reader is to find. */
export const outOfReach: object = { 'aria-hidden': true, inert: true };
