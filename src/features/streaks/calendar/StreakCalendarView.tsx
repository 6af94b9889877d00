import { now } from '@zuroruride/ru-duzav/time';
import { differenceInCalendarDays } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  CellFrame,
  HandledScrollView,
  Icon,
  IconClose,
  IconStreak,
  RegularHeader,
  Row,
  Text,
} from '@/components';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useParams } from '@/navigation/useParams';
import { theme } from '@/theme/theme';
import { parseDateOrISO } from '@/utils/dates';
import { formatWithLocale } from '@/utils/dateTexts';
import { max0 } from '@/utils/numbers';
import { StreakCalendar } from './StreakCalendar';

/** The streak, how long it is until its next milestone, and the months. */
export function StreakCalendarView() {
  const t = useText('streaks');
  const dispatch = useDispatch();
  const params = useParams<typeof Routes.StreakCalendar>();
  const streak = useSelector(selectors.streaks.getCurrentStreak);
  const milestone = useSelector(selectors.streaks.getNextMilestone);
  const daysLeft = milestone && max0(differenceInCalendarDays(parseDateOrISO(milestone), now()));
  const close = () => dispatch(actions.streaks.leaveStreaksFlow(params));
  useBackHandler(Routes.StreakCalendar, close);

  return (
    <View style={styles.screen}>
      <RegularHeader
        title={t('myStreaks')}
        withBackIcon={false}
        rightIcon={IconClose}
        rightName={t('common:close')}
        onPressRight={close}
      />
      <HandledScrollView contentContainerStyle={styles.content}>
        <CellFrame>
          <Row>
            <Half
              label={t('currentStreak')}
              value={streak === undefined ? unknown : t('nRun', { count: streak })}
              hasIcon
            />
            <View style={styles.divider} />
            <Half
              label={t('nextMilestone')}
              value={
                daysLeft === undefined
                  ? unknown
                  : `${daysLeft} ${t(daysLeft === 1 ? 'units:day' : 'dates:days')}`
              }
            />
          </Row>
        </CellFrame>
        <View style={styles.calendar}>
          <StreakCalendar />
        </View>
        {milestone && (
          <Text center>{t('nextMilestoneOn', { date: formatWithLocale(milestone, 'MMMM dd') })}</Text>
        )}
      </HandledScrollView>
    </View>
  );
}

const unknown = '--';

const Half = ({ label, value, hasIcon }: { label: string; value: string; hasIcon?: boolean }) => (
  <Row flex={1} alignCenter style={styles.half}>
    {hasIcon && <Icon icon={IconStreak} />}
    <View style={styles.texts}>
      <Text type="label_M" colorKey="grey50">
        {label}
      </Text>
      <Text type="text_M_Em">{value}</Text>
    </View>
  </Row>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  content: { padding: 16, paddingBottom: theme.footer },
  half: { gap: 12, padding: 16 },
  texts: { flexShrink: 1, gap: 4 },
  divider: { width: 1, backgroundColor: theme.colors.grey10 },
  calendar: { marginVertical: 24 },
});
