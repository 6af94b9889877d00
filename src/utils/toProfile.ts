import type { MeResponse } from '@/records/user';

/** What a client record says of the person. Unit and language belong to the settings. */
export function toProfile({ unit, locale, ...profile }: MeResponse) {
  return profile;
}
