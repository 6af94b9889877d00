import { memo } from 'react';
import { PressableVibration } from '@/components/buttons/pressables';
import { Icon, IconChevronLeft, IconChevronRight, type IconSet, IconSizes } from '@/components/icons';
import { Column } from '@/components/layout/Column';
import { Row } from '@/components/layout/Row';
import { Spacer } from '@/components/layout/Spacer';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import type { WeekStart } from '@/utils/dates';
import { getWeekHeaderContent } from '@/utils/dateTexts';
import { WeekTitle } from './WeekTitle';

interface WeekNavigationHeaderProps {
  selectedWeek: number;
  /** How many weeks there are to choose from. */
  weekCount: number;
  onSelectWeek: (week: number) => void;
  /** The first day of the plan, "yyyy-MM-dd". */
  fetchDate?: string | null;
  /** The person's first day of the week. */
  weekStart: WeekStart;
  /**
   * The week of the plan that today belongs to. When it changes, the header is drawn again: "Next week" has become
   * "This week".
   */
  currentWeek?: number;
}

/** The chosen week between two arrows that step to its neighbours. */
export const WeekNavigationHeader = memo(function WeekNavigationHeader({
  selectedWeek,
  weekCount,
  onSelectWeek,
  fetchDate,
  weekStart,
}: WeekNavigationHeaderProps) {
  const t = useText('dates');
  const content = getWeekHeaderContent(selectedWeek, fetchDate, weekStart);
  return (
    // The arrows are 16 points from the edge: 8 here, and 8 inside their icons.
    <Row mh={8} alignCenter justifySpaceBetween>
      {selectedWeek > 0 ? (
        <Arrow
          label={t('previousWeek')}
          icon={IconChevronLeft}
          testID="button_navigatorLeft"
          onPress={() => onSelectWeek(selectedWeek - 1)}
        />
      ) : (
        <NoArrow />
      )}
      <Column flex={1}>
        <WeekTitle {...content} center />
      </Column>
      {selectedWeek < weekCount - 1 ? (
        <Arrow
          label={t('nextWeek')}
          icon={IconChevronRight}
          testID="button_navigatorRight"
          onPress={() => onSelectWeek(selectedWeek + 1)}
        />
      ) : (
        <NoArrow />
      )}
    </Row>
  );
});

interface ArrowProps {
  label: string;
  icon: IconSet;
  testID: string;
  onPress: () => void;
}

const Arrow = ({ label, icon, testID, onPress }: ArrowProps) => (
  <PressableVibration
    aria-label={label}
    testID={testID}
    hitSlop={theme.hitSlop}
    takesQuickPresses
    onPress={onPress}
  >
    <Icon icon={icon} color="grey50" />
  </PressableVibration>
);

/** Keeps the title in the middle. */
const NoArrow = () => <Spacer w={IconSizes.X24} h={IconSizes.X24} />;
