export const UnitSystems = { METRIC: 'metric', IMPERIAL: 'imperial' } as const;
export type UnitSystems = (typeof UnitSystems)[keyof typeof UnitSystems];

export const distanceUnitsByType = { metric: 'km', imperial: 'mi' } as const;
export const weightUnitsByType = { metric: 'kg', imperial: 'lb' } as const;
export const heightUnitsByType = { metric: 'cm', imperial: 'ft' } as const;

/** The choices of the questionnaire, in the order shown. */
export const weightUnits = ['lb', 'kg'] as const;
export const heightUnits = ['ft', 'cm'] as const;

export type BodyUnit = (typeof weightUnits)[number] | (typeof heightUnits)[number];

export const unitSystemByUnits = {
  lb: UnitSystems.IMPERIAL,
  ft: UnitSystems.IMPERIAL,
  kg: UnitSystems.METRIC,
  cm: UnitSystems.METRIC,
} as const satisfies Record<BodyUnit, UnitSystems>;
