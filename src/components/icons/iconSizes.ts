/** Edge lengths of icons in points; any other number serves as well. */
export const IconSizes = { X48: 48, X40: 40, X32: 32, X24: 24, X16: 16, X12: 12, X10: 10 } as const;
export type IconSizes = (typeof IconSizes)[keyof typeof IconSizes];
