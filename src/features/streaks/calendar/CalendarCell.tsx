import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { theme } from '@/theme/theme';

/** A day of the shown month, or the empty place of a day that belongs to the month before or after. */
export const CalendarCell = ({ day, isToday }: { day?: number; isToday: boolean }) => (
  <View style={[styles.cell, day !== undefined && styles.day]}>
    {day !== undefined && <Text colorKey={isToday ? 'primary75' : 'grey100'}>{day}</Text>}
  </View>
);

const styles = StyleSheet.create({
  cell: { flex: 1, aspectRatio: 0.73, alignItems: 'center', justifyContent: 'center' },
  day: { borderRadius: 8, backgroundColor: theme.colors.foreground },
});
