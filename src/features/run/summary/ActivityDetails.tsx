import type { RefObject } from 'react';
import { type ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  TDLInputDisclaimerTypes,
  TDLTextArea,
  TextPreset,
  TextPresetTypes,
  TextSelectInput,
} from '@/components';
import type { WorkoutSavingTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { useRunningEffort } from '../useRunningEffort';

interface ActivityDetailsProps {
  savingType: WorkoutSavingTypes;
  /** Under the title. */
  explanation?: string;
  /** What stands under the effort. */
  effortNote?: string;
  isEffortMissing?: boolean;
  notes?: string;
  onChangeNotes: (notes: string) => void;
  /** The screen's scroll view. */
  scrollRef: RefObject<ScrollView | null>;
}

/** What only the runner knows: how it felt, and what else there is to say. */
export function ActivityDetails({
  savingType,
  explanation,
  effortNote,
  isEffortMissing,
  notes = '',
  onChangeNotes,
  scrollRef,
}: ActivityDetailsProps) {
  const t = useText('postRun');
  const { effortLabel, showEffortSheet } = useRunningEffort();
  const hasEffort = Boolean(useSelector(selectors.run.getCurrentRunResultsEffort));
  return (
    <View style={{ gap: 16 }}>
      <TextPreset type={TextPresetTypes.SECTION_PRIMARY} title={t('activityDetails')} body={explanation} />
      <TextSelectInput
        selected={effortLabel}
        placeholder={t('howDidThisActivityFeel')}
        disclaimer={effortNote}
        disclaimerType={TDLInputDisclaimerTypes[isEffortMissing ? 'ERROR' : 'INFORMATION']}
        onPress={() => showEffortSheet(savingType)}
        testID="button_selectEffort"
      />
      <TDLTextArea
        placeholder={t('notes')}
        value={notes}
        onChangeText={onChangeNotes}
        scrollRef={hasEffort ? scrollRef : undefined}
        testID="input_notes"
      />
    </View>
  );
}
