import { memo } from 'react';
import { Badge } from '@/components/badge/Badge';
import { BadgeColors, BadgeTypes } from '@/components/badge/badgeColors';
import { Icon, IconCheckmark, IconX } from '@/components/icons';
import { Row } from '@/components/layout/Row';
import { Spacer } from '@/components/layout/Spacer';
import { Text } from '@/components/text/Text';
import { NutritionStatus } from '@/constants/nutrition';
import { useText } from '@/locales';
import type { MealItem } from '@/records/nutrition';

interface MealStatusHeaderProps {
  meal: Pick<MealItem, 'type' | 'status'>;
}

/** Which meal it is, and whether it was logged or skipped. Lies over the meal's picture. */
export const MealStatusHeader = memo(function MealStatusHeader({ meal }: MealStatusHeaderProps) {
  const t = useText('nutrition');
  const isLogged = meal.status === NutritionStatus.DONE;
  const isMarked = isLogged || meal.status === NutritionStatus.SKIP;
  return (
    <Row p={16} alignCenter justifySpaceBetween>
      <Badge
        label={t(meal.type)}
        color={BadgeColors.BLACK}
        type={isMarked ? BadgeTypes.SECONDARY : BadgeTypes.DEFAULT}
      />
      {isMarked && (
        <Row alignCenter>
          <Text type="label_M_Em" colorKey="grey0">
            {t(isLogged ? 'markedAsLogged' : 'markedAsSkipped')}
          </Text>
          <Spacer w={10} />
          <Icon icon={isLogged ? IconCheckmark : IconX} color={isLogged ? 'primary75' : 'red100'} />
        </Row>
      )}
    </Row>
  );
});
