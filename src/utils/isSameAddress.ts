type Address = string | null | undefined;

/**
 * Compares two e-mail addresses as people type them, sometimes with a capital, sometimes with a blank at the end. Two
 * missing ones aren't the same.
 */
export const isSameAddress = (one: Address, other: Address) =>
  Boolean(one) && normalize(one) === normalize(other);

const normalize = (address: Address) => address?.trim().toLowerCase();
