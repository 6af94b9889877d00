import { createContext } from 'react';

/**
 * How much room the error alert needs above the lower edge, with a gap above it, and 0 without one. Who shows something
 * there keeps that free.
 */
export const AlertReach = createContext(0);
