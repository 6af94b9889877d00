/** Every spring names its mass: without it the animation library fills in a mass that overshoots. */
export const springAnimationSnappy = { mass: 1, stiffness: 320, damping: 40 } as const;
