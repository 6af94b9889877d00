/** Finds two things in one sentence, whichever comes first. */
export const together = ({ source: one }: RegExp, { source: other }: RegExp) =>
  new RegExp(`(${one})[^.?!]{0,80}(${other})|(${other})[^.?!]{0,80}(${one})`);
