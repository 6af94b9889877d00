/** A shadow: `elevation` draws it on Android, the other fields elsewhere. */
export interface Elevation {
  elevation: number;
  shadowColor: string;
  shadowOffset: { width: number; height: number };
  shadowRadius: number;
  shadowOpacity: number;
}

/** Under cards, toasts and chosen items. */
export const effectElevationSubtle: Elevation = {
  elevation: 1,
  shadowColor: 'rgb(15,18,26)',
  shadowOffset: { width: 0, height: 8 },
  shadowRadius: 16,
  shadowOpacity: 0.1,
};

/** Under small knobs and markers. */
export const effectElevationSmall: Elevation = {
  elevation: 2,
  shadowColor: 'rgb(15,18,26)',
  shadowOffset: { width: 0, height: 4 },
  shadowRadius: 12,
  shadowOpacity: 0.15,
};
