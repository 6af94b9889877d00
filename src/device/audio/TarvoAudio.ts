/** The voice of the app. It has no player yet: cues that are handed to it are not heard. */
export const TarvoAudio = {
  /** Follows the person's setting. While it is false, no cue is downloaded or begins to play. */
  enabled: true,

  /** Begins the sound of a workout. */
  async start() {},

  /** Gets the cues of the workout ready. */
  loadUrls(_urls: string[]) {},

  /** Gets the cues ready that come next. */
  prepareURls(_urls: string[]) {},

  /** Speaks now. */
  playUrls(_urls: string | string[]) {},

  /** Speaks after whatever is being said. */
  queueUrl(_url: string) {},

  pause() {},

  resume(_isGuided = false) {},
};
