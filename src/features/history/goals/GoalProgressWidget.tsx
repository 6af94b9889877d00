import { StyleSheet, View } from 'react-native';
import type { GoalProgress } from '@/api/replies';
import {
  Button,
  ButtonSizes,
  CellFrame,
  MilestoneProgressBar,
  Row,
  SectionHeader,
  TDLSeparator,
  Text,
} from '@/components';
import { GoalStatus, GoalTypes } from '@/constants/goals';
import { WeightLogSources } from '@/constants/weight';
import { type TextName, useText } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { type ColorKey, theme } from '@/theme/theme';
import { useGoalProgress } from './useGoalProgress';
import { useGoalsMilestones } from './useGoalsMilestones';
import { useTransformGoalData } from './useTransformGoalData';

/** How close the person is to their goal. */
export function GoalProgressWidget() {
  const t = useText('goals');
  const [goal] = useGoalProgress();
  if (!goal) return null;
  return (
    <View>
      <SectionHeader title={t('focus')} />
      <CellFrame style={styles.card}>
        <Goal goal={goal} />
      </CellFrame>
    </View>
  );
}

function Goal({ goal }: { goal: GoalProgress }) {
  const t = useText('goals');
  const [title, subtitle, footerTitle, footerSubtitle] = useTransformGoalData(goal);
  const [value, label, milestones] = useGoalsMilestones(goal);
  const note = notes[goal.status];
  return (
    <View style={styles.goal}>
      <Row alignCenter justifySpaceBetween style={styles.titles}>
        <View style={styles.texts}>
          {title && <Text type="text_M_Em">{title}</Text>}
          {subtitle && (
            <Text type="text_S" colorKey="grey75">
              {subtitle}
            </Text>
          )}
        </View>
        {goal.type === GoalTypes.WEIGHT && (
          <Button
            label={`+ ${t('weight:logWeight')}`}
            size={ButtonSizes.SMALL}
            textType="text_S_Em"
            onPress={openLog}
            testID="button_logWeight"
          />
        )}
      </Row>
      {isAscending(milestones) && (
        <MilestoneProgressBar value={value} label={label} milestones={milestones} />
      )}
      <TDLSeparator />
      <View style={styles.foot}>
        {footerTitle && <Text type="text_M_Em">{footerTitle}</Text>}
        {footerSubtitle && (
          <Text type="text_S" colorKey="grey75">
            {footerSubtitle}
          </Text>
        )}
      </View>
      {note && (
        <View style={[styles.note, { backgroundColor: theme.colors[note.color] }]}>
          <Text type="text_S">{t(note.text)}</Text>
        </View>
      )}
    </View>
  );
}

const openLog = createLink(Routes.MeNavigator, {
  screen: Routes.WeightLog,
  params: { source: WeightLogSources.PROFILE },
});

/** The bar shows how much weight is lost. For people who want to gain weight there is no bar. */
const isAscending = (milestones: readonly { value: number }[]) =>
  milestones.length > 1 &&
  milestones.every(({ value }, index) => value > (milestones[index - 1]?.value ?? -1));

const notes: { readonly [status: string]: { text: TextName<'goals'>; color: ColorKey } | undefined } = {
  [GoalStatus.AHEAD]: { text: 'statusAhead', color: 'primary10' },
  [GoalStatus.ON_TRACK]: { text: 'statusOnTrack', color: 'primary10' },
  [GoalStatus.BEHIND]: { text: 'statusBehind', color: 'orange20' },
  [GoalStatus.REGRESSED]: { text: 'statusRegressed', color: 'orange20' },
};

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, padding: 16 },
  goal: { gap: 16 },
  titles: { gap: 16 },
  texts: { flex: 1, gap: 4 },
  foot: { gap: 4 },
  note: { padding: 12, borderRadius: 12 },
});
