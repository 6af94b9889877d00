import { createContext } from 'react';

/**
 * How many points an error alert takes at the lower edge of the screen, with a gap above it. 0 while there is none.
 * Sheets, the update page, the tip before a workout and the Run tab keep that room free.
 */
export const AlertReach = createContext(0);
