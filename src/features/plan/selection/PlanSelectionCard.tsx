import { StyleSheet } from 'react-native';
import {
  ActionBar,
  Badge,
  CellFrame,
  PressableVibration,
  TDLSeparator,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { Picture } from '@/components/images';
import { joinLabels } from '@/components/listItems/joinLabels';
import { PlanCardButtons } from '@/constants/plan';
import type { TrainingPlanGroup } from '@/constants/user';
import { theme } from '@/theme/theme';
import type { PlanGroupCard } from './planGroups';
import type { getPlanCardOptions } from './planOptions';

interface PlanSelectionCardProps extends PlanGroupCard {
  isSelected: boolean;
  badgeLabel?: string;
  buttonLayout: ReturnType<typeof getPlanCardOptions>;
  onPress: (button: PlanCardButtons, group: TrainingPlanGroup) => void;
  testID?: string;
}

/** A training plan. A press anywhere but on a button shows more of it. */
export function PlanSelectionCard({
  photo,
  title,
  subtitle,
  trainingPlanGroup,
  isSelected,
  badgeLabel,
  buttonLayout,
  onPress,
  testID,
}: PlanSelectionCardProps) {
  return (
    <CellFrame noOverflow style={[styles.card, isSelected && styles.selected]}>
      <PressableVibration
        aria-label={joinLabels(badgeLabel, title, subtitle)}
        onPress={() => onPress(PlanCardButtons.VIEW, trainingPlanGroup)}
        testID={testID}
      >
        <Picture image={photo} fit="cover" style={styles.photo} />
        {badgeLabel && <Badge label={badgeLabel} style={styles.badge} />}
        <TextPreset type={TextPresetTypes.DATA_SMALL} title={title} body={subtitle} style={styles.texts} />
      </PressableVibration>
      <TDLSeparator />
      <ActionBar
        options={buttonLayout}
        context={title}
        onSelected={(_key, index) => {
          const button = buttonLayout[index];
          if (button) onPress(button.key, trainingPlanGroup);
        }}
      />
    </CellFrame>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 16 },
  selected: { borderWidth: 2, borderColor: theme.colors.primary100 },
  photo: { width: '100%', height: 196 },
  badge: { position: 'absolute', top: 16, left: 16 },
  texts: { padding: 16 },
});
