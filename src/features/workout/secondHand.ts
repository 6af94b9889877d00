/** When the workout clock turned to the second that it shows. */
let turnedAt = 0;

/**
 * Whether the clock ticked less than two seconds ago. It didn't if it was paused, or if the phone's own clock has been
 * set.
 */
function isRunning() {
  const passed = Date.now() - turnedAt;
  return passed >= 0 && passed < 2000;
}

/**
 * The workout clock shows whole seconds. What has passed of the next one would be lost at each look at the phone, and
 * an hour's workout would show 59 minutes.
 */
export const secondHand = {
  tick() {
    turnedAt = isRunning() ? turnedAt + 1000 : Date.now();
  },

  /** When the second began that is under way. */
  read: () => new Date(isRunning() ? turnedAt : Date.now()),

  /** The clock shows a second that began at that moment. */
  set(moment: Date) {
    turnedAt = moment.getTime();
  },
};
