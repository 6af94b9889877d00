import { memo } from 'react';
import { View } from 'react-native';
import { Row, Spacer, TDLSeparator, Text } from '@/components';
import { useText } from '@/locales';
import { getNext7Days } from '@/utils/dateTexts';

/** The next seven days, and the weight that can be lost in them. */
export const SummaryWeightLossCalendar = memo(function SummaryWeightLossCalendar({
  difference,
}: {
  difference: string;
}) {
  const t = useText('summaryView');
  return (
    <View>
      <Row justifySpaceBetween>
        {getNext7Days().map(({ label, day }, index) => {
          const isLast = index === 6;
          return (
            <View key={day}>
              <Text type="label_M" center colorKey={isLast ? 'red100' : 'grey50'}>
                {label}
              </Text>
              <Spacer h={4} />
              <Text type="text_M_Em" center colorKey={isLast ? 'red100' : 'grey100'}>
                {day}
              </Text>
            </View>
          );
        })}
      </Row>
      <TDLSeparator mt={16} mb={16} />
      <Text type="title_L" center>
        -{difference}
      </Text>
      <Text type="text_S" colorKey="grey50" center>
        {t('afterFirstWeek')}
      </Text>
    </View>
  );
});
