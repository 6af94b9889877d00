import { now } from '@zuroruride/ru-duzav/time';
import {
  addDays,
  addMonths,
  differenceInCalendarDays,
  getDaysInMonth,
  isSameDay,
  startOfMonth,
} from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconButton, IconButtonTypes, IconChevronLeft, IconChevronRight, Row, Text } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { getStartOfWeekWithStartsOn } from '@/utils/dates';
import { formatWithLocale } from '@/utils/dateTexts';
import { CalendarCell } from './CalendarCell';

/** A month at a time, each day under its weekday. */
export function StreakCalendar() {
  // Its dates are written anew in another language.
  useText();
  const weekStart = useSelector(selectors.user.getWeekStart);
  const [monthOffset, setMonthOffset] = useState(0);
  const today = now();
  const firstDay = startOfMonth(addMonths(today, monthOffset));
  const firstInGrid = getStartOfWeekWithStartsOn(firstDay, weekStart);
  const weekCount = Math.ceil(
    (differenceInCalendarDays(firstDay, firstInGrid) + getDaysInMonth(firstDay)) / 7,
  );
  const getWeek = (week: number) => weekdays.map((weekday) => addDays(firstInGrid, week * 7 + weekday));
  const nameMonth = (offset: number) => formatWithLocale(addMonths(firstDay, offset), 'MMMM yyyy', true);
  const weeks = Array.from({ length: weekCount }, (_, week) => getWeek(week));

  return (
    <View style={styles.calendar}>
      <Row alignCenter justifySpaceBetween>
        <IconButton
          label={nameMonth(-1)}
          icon={IconChevronLeft}
          type={IconButtonTypes.QUATERNARY}
          onPress={() => setMonthOffset(monthOffset - 1)}
          testID="button_previousMonth"
        />
        <Text type="text_M_Em">{nameMonth(0)}</Text>
        <IconButton
          label={nameMonth(1)}
          icon={IconChevronRight}
          type={IconButtonTypes.QUATERNARY}
          onPress={() => setMonthOffset(monthOffset + 1)}
          testID="button_nextMonth"
        />
      </Row>
      <Row style={styles.week}>
        {getWeek(0).map((day) => (
          <Text key={day.getDay()} type="label_M" colorKey="grey50" center flex={1}>
            {formatWithLocale(day, 'EEE').charAt(0).toUpperCase()}
          </Text>
        ))}
      </Row>
      {weeks.map((days) => (
        <Row key={days[0]?.getTime()} style={styles.week}>
          {days.map((day) => (
            <CalendarCell
              key={day.getDay()}
              day={day.getMonth() === firstDay.getMonth() ? day.getDate() : undefined}
              isToday={isSameDay(day, today)}
            />
          ))}
        </Row>
      ))}
    </View>
  );
}

const weekdays = [0, 1, 2, 3, 4, 5, 6];

const styles = StyleSheet.create({
  calendar: { gap: 6 },
  week: { gap: 6 },
});
