type Address = string | null | undefined;

/** People type theirs with a capital one day, and with a space behind it the next. Two missing ones aren't the same. */
export const isSameAddress = (one: Address, other: Address) =>
  Boolean(one) && normalize(one) === normalize(other);

const normalize = (address: Address) => address?.trim().toLowerCase();
