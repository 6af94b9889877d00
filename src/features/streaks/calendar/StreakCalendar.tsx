import { now } from '@zuroruride/ru-duzav/time';
import { addMonths, isSameDay, isSameMonth, startOfMonth } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconButton, IconButtonTypes, IconChevronLeft, IconChevronRight, Row, Text } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { formatWithLocale } from '@/utils/dateTexts';
import { CalendarCell } from './CalendarCell';
import { getMonthGrid } from './getMonthGrid';

/** A month at a time, each day under its weekday. */
export function StreakCalendar() {
  // Draws the calendar again when the language changes, because its dates are written in that language.
  useText();
  const weekStart = useSelector(selectors.user.getWeekStart);
  const [monthOffset, setMonthOffset] = useState(0);
  const today = now();
  const month = startOfMonth(addMonths(today, monthOffset));
  const weeks = getMonthGrid(month, weekStart);
  const nameMonth = (offset: number) => formatWithLocale(addMonths(month, offset), 'MMMM yyyy', true);

  return (
    <View style={styles.calendar}>
      <Row alignCenter justifySpaceBetween>
        <IconButton
          label={nameMonth(-1)}
          icon={IconChevronLeft}
          type={IconButtonTypes.QUATERNARY}
          takesQuickPresses
          onPress={() => setMonthOffset(monthOffset - 1)}
          testID="button_previousMonth"
        />
        <Text type="text_M_Em">{nameMonth(0)}</Text>
        <IconButton
          label={nameMonth(1)}
          icon={IconChevronRight}
          type={IconButtonTypes.QUATERNARY}
          takesQuickPresses
          onPress={() => setMonthOffset(monthOffset + 1)}
          testID="button_nextMonth"
        />
      </Row>
      <Row style={styles.week}>
        {weeks[0]?.map((day) => (
          <Text key={day.getDay()} type="label_M" colorKey="grey50" center flex={1}>
            {formatWithLocale(day, 'EEE').charAt(0).toUpperCase()}
          </Text>
        ))}
      </Row>
      {weeks.map((week) => (
        <Row key={week[0]?.getTime()} style={styles.week}>
          {week.map((day) => (
            <CalendarCell
              key={day.getDay()}
              day={isSameMonth(day, month) ? day.getDate() : undefined}
              isToday={isSameDay(day, today)}
            />
          ))}
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { gap: 6 },
  week: { gap: 6 },
});
