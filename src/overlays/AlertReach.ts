import { createContext } from 'react';

/** How far the error alert reaches up from the lower edge, 0 without one. Who shows something there makes room. */
export const AlertReach = createContext(0);
