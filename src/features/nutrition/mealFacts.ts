/** What is known of a meal, in one line. */
export const joinFacts = (...facts: (string | undefined)[]) => facts.filter(Boolean).join(' • ');

/** Some meals come without their figures. */
export const measure = (figure: number | undefined, unit: string) =>
  typeof figure === 'number' ? `${figure} ${unit}` : undefined;
