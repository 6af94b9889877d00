export const workoutDescriptions = {};
