/** Pictures that a dialog can show above its text. */
export const DialogGraphics = { APPLE_WATCH: 'APPLE_WATCH' } as const;
export type DialogGraphics = (typeof DialogGraphics)[keyof typeof DialogGraphics];

/** The places for info tiles. */
export const InfoTypes = { WORKOUTS: 'workouts' } as const;
export type InfoTypes = (typeof InfoTypes)[keyof typeof InfoTypes];
