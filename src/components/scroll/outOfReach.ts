/** For what is drawn but not to be found: neither by the keyboard nor by a screen reader. */
export const outOfReach: object = { 'aria-hidden': true, inert: true };
