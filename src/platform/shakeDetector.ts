interface Acceleration {
  x: number;
  y: number;
  z: number;
}

/** In units of gravity, which a phone at rest feels once. */
const jolt = 1.8;
/** A runner's steps jolt the phone five or six times in this window, a shaking hand eight times or more. */
const jolts = 8;
const window = 1000;

/** Tells, reading by reading, when the phone has just been shaken. One long shake counts once a second. */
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
