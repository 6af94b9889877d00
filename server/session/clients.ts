import { randomBytes } from 'node:crypto';
import { z } from 'zod';
import { TarvoLanguages } from '@/constants/languages';
import { UnitSystems } from '@/constants/units';
import type { MeResponse, UserInfo } from '@/records/user';
import type { BackendContext } from '../frame/context';
import { Refusal } from '../frame/Refusal';

/** What the questionnaire tells about a person, and what the plan makes of it. */
export type Profile = Pick<
  UserInfo,
  | 'name'
  | 'gender'
  | 'age'
  | 'height'
  | 'weight'
  | 'starting_weight'
  | 'target_weight'
  | 'main_goal'
  | 'segment'
  | 'training_group'
  | 'running_level'
  | 'workout_days'
  | 'workouts_per_week'
  | 'workouts_generated'
  | 'wants_meal'
>;

export interface Client {
  code: string;
  /** Absent at first: a new person's answers arrive before their address. */
  email?: string;
  /**
   * True once somebody has signed in, which proves that the address is theirs. From then on it stays with this account.
   */
  has_signed_in?: boolean;
  created_at: string;
  funnel: number;
  locale: TarvoLanguages;
  unit: UnitSystems;
  timezone?: string;
  week_start_day?: UserInfo['week_start_day'];
  /** Absent until the questionnaire has been answered. */
  profile?: Profile;
  /** The answers as they were posted, for whoever plans runs and meals. */
  answers?: Record<string, unknown>;
  /** When the person last chose their level, or ended a break. */
  level_chosen_at?: string;
}

export function clientsOf({ store }: Pick<BackendContext, 'store'>) {
  const table = store.table<Client>('clients');

  /** Changes the record as it is stored now: another request may have changed it since the caller read it. */
  const update = (code: string, changes: Partial<Client>) => {
    const client = table.get(code);
    if (!client) throw new Refusal(401, 'The account does not exist any more');
    const changed = { ...client, ...changes };
    table.set(code, changed);
    return changed;
  };

  return {
    get: table.get,
    add: (client: Client) => table.set(client.code, client),
    byEmail: (email: string) => table.all().find((client) => client.email === normalizeEmail(email)),
    update,
    /** Changes what the questionnaire told. Refused if the client has not answered it. */
    updateProfile: (code: string, changes: Partial<Profile>) => {
      const profile = table.get(code)?.profile;
      if (!profile) throw new Refusal(409, 'The questionnaire has not been answered');
      return update(code, { profile: { ...profile, ...changes } });
    },
  };
}

/** The number of the one sign-up funnel. */
export const FUNNEL = 6;

export function newClient(now: Date, known: Partial<Client>): Client {
  return {
    // It also serves as the password of the identity service, so it can't be guessed.
    code: randomBytes(15).toString('hex'),
    created_at: now.toISOString(),
    funnel: FUNNEL,
    locale: TarvoLanguages.EN,
    unit: UnitSystems.METRIC,
    ...known,
  };
}

export function normalizeEmail(email: string) {
  return email.trim().toLowerCase();
}

/** Only checks the form. Whether mail arrives at the address shows when the sign-in code is entered. */
export const emailForm = z
  .string()
  .max(254)
  .transform(normalizeEmail)
  .refine((email) => /^[^\s\p{Cc}@]+@[^\s\p{Cc}@]+$/u.test(email), 'This is not an email address');

/** The flat record that the app takes over into its profile. */
export function toClientRecord({
  answers,
  has_signed_in,
  level_chosen_at,
  profile,
  ...account
}: Client): MeResponse {
  return { ...account, ...profile };
}
