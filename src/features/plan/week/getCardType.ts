import { CardType } from '@/constants/plan';
import { addDaysToTarvoDate, createDayTag } from '@/utils/dates';

/** Whether the day so many days after the start of the plan is over, today or still to come. */
export function getCardType(startDay: string, dayOffset: number): CardType {
  const day = addDaysToTarvoDate(startDay, dayOffset);
  const today = createDayTag();
  if (day === today) return CardType.TODAY;
  return day < today ? CardType.PAST : CardType.FUTURE;
}
