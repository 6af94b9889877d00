interface Acceleration {
  x: number;
  y: number;
  z: number;
}

/** In units of gravity. A phone at rest measures 1. */
const jolt = 1.8;
/** How many jolts within the window count as shaking. Running causes five or six, a shaking hand eight or more. */
const jolts = 8;
const window = 1000;

/**
 * Returns a function that is called with each reading, and returns true when the phone has just been shaken. A long
 * shake counts once a second.
 */
export function createShakeDetector() {
  let isInJolt = false;
  let times: number[] = [];

  return ({ x, y, z }: Acceleration, time: number): boolean => {
    const wasInJolt = isInJolt;
    isInJolt = Math.hypot(x, y, z) > jolt;
    if (!isInJolt || wasInJolt) return false;
    times = [...times, time].filter((earlier) => time - earlier < window);
    if (times.length < jolts) return false;
    times = [];
    return true;
  };
}
