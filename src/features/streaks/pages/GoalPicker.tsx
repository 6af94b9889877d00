import { StyleSheet, View } from 'react-native';
import {
  CellWrapper,
  ControlListItem,
  ControlListItemTypes,
  type PaginatedPageProps,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { useAttention } from '@/hooks/useAttention';
import { useText } from '@/locales';
import { PlainPage } from './PlainPage';

interface GoalPickerProps extends PaginatedPageProps {
  /** In runs. */
  options: readonly number[];
  selected: number;
  onSelect: (goal: number) => void;
}

export function GoalPicker({ options, selected, onSelect, focused = false }: GoalPickerProps) {
  const t = useText('streaks');
  return (
    <PlainPage>
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        isScreenTitle
        titleRef={useAttention(focused)}
        title={t('commitToRunning')}
        body={t('begginersWhoCompleteTheirPlan')}
      />
      <View role="radiogroup" aria-label={t('commitToRunning')} style={styles.options}>
        <CellWrapper
          useNewCellFrame
          data={options}
          keyExtractor={String}
          renderCell={(goal) => (
            <ControlListItem
              type={ControlListItemTypes.RADIO}
              title={t('nRun', { count: goal })}
              isActive={goal === selected}
              onPress={() => onSelect(goal)}
              testID={`button_goal_${goal}`}
            />
          )}
        />
      </View>
    </PlainPage>
  );
}

const styles = StyleSheet.create({ options: { alignSelf: 'stretch' } });
