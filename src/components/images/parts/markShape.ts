/** The app's sign on a field of 100 by 100: a T that runs. The lines have round ends. */
export const mark = {
  head: { cx: 66, cy: 23, r: 8 },
  arms: 'M24 46C36 36 52 38 62 42 68 44 74 44 79 40',
  body: 'M55 42C50 54 50 60 44 80',
  lineWidth: 11,
} as const;
