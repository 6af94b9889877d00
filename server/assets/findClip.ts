/** The app makes the first run by itself, and asks for its films by number: first that for men, then that for women. */
const firstRunFilms = {
  neck_rolls: ['342546880', '342989480'],
  shoulder_rolls: ['342552444', '343220312'],
  hip_circles: ['464956239', '464956000'],
  knee_circles: ['464957363', '464957224'],
  ankle_circles: ['342452530', '342237712'],
  hamstring_stretch: ['342542524', '342976756'],
  quad_stretch: ['342550421', '343210678'],
  hip_flexor_stretch: ['342543982', '342977291'],
  butterfly_stretch: ['347032945', '346346037'],
  biceps_stretch: ['342457453', '342249455'],
};

/**
 * The clip's file for a film that the app asks for. It is named after the exercise, and is the same for men and women.
 * scripts/recordClips.ts makes the clips.
 */
export function findClip(film: string) {
  const [exercise] = Object.entries(firstRunFilms).find(([, films]) => films.includes(film)) ?? [];
  return `${exercise ?? film.replace(/_(fe)?male$/, '')}.mp4`;
}
