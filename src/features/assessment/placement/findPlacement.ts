/** The phone leans as it should, or its upper end is too low or too high for that. */
export type Placement = 'below' | 'valid' | 'above';

/** In radians. Between these two angles, a person who stands a few steps away can be seen from head to toe. */
const lowest = 1.12;
const highest = 1.18;

export function findPlacement(pitch: number): Placement {
  'worklet';
  if (pitch <= lowest) return 'below';
  return pitch < highest ? 'valid' : 'above';
}
