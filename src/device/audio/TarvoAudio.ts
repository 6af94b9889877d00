/** The voice of the app. */
export const TarvoAudio = {
  /** Follows the person's setting. While it is false, no cue is downloaded or begins to play. */
  enabled: true,
};
