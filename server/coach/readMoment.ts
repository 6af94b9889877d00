import { addDaysToTarvoDate } from '@/utils/dates';
import { localDay } from '../frame/localDay';
import type { Client } from '../session/clients';
import { coachTexts, toWords } from './answers';

/** The moment that "tomorrow at 18:00" names where the person is. Undefined if the text says anything else, too. */
export function readMoment(
  text: string,
  now: Date,
  { locale, timezone }: Pick<Client, 'locale' | 'timezone'>,
) {
  const { tomorrow, at } = coachTexts[locale];
  const words = toWords(text);
  const time = words.filter((word) => word !== tomorrow);
  if (time.length !== words.length - 1) return undefined;
  const [, hours, minutes = '00', half] =
    new RegExp(
      `^(?:${at}) ([01]?\\d|2[0-3])(?: ?(?:[:.h]|uhr) ?([0-5]\\d))?(?: ?(?:h|heures|horas|uhr|([ap]) ?m))?$`,
    ).exec(time.join(' ')) ?? [];
  if (!hours) return undefined;
  const hour = half ? (Number(hours) % 12) + (half === 'p' ? 12 : 0) : Number(hours);
  const day = addDaysToTarvoDate(localDay(now, timezone), 1);
  return toMoment(`${day}T${String(hour).padStart(2, '0')}:${minutes}`, timezone);
}

/**
 * Takes the time for one in Greenwich, looks what the person's clock shows at that moment, and corrects the difference.
 */
function toMoment(clock: string, timeZone?: string) {
  const inGreenwich = Date.parse(`${clock}Z`);
  const shown = new Date(inGreenwich).toLocaleString('sv', { timeZone }).replace(' ', 'T');
  return new Date(2 * inGreenwich - Date.parse(`${shown}Z`));
}
