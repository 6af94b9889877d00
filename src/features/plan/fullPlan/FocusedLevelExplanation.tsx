import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CollapsibleCell, CollapsibleCellTypes, Icon, IconStar, Row, Text } from '@/components';
import { useText } from '@/locales';
import { getRunnersLevel } from '../getRunnersLevel';
import { useLevelDescription } from './useLevelDescription';

/** A level in words. On the runner's own level they are folded away. */
export function FocusedLevelExplanation({ focusedLevel }: { focusedLevel?: number }) {
  const t = useText('levelPreviews');
  const currentLevel = useSelector(getRunnersLevel);
  const description = useLevelDescription(focusedLevel ?? currentLevel);
  const { summary, requirements, workouts, results } = description;
  if (!summary) return null;

  const overview = <Passage title={t('planOverview')} text={t(summary)} />;
  const result = results && <Passage title={t('expectedResult')} text={t(results)} isGoal />;
  if (focusedLevel === undefined || focusedLevel === currentLevel) {
    return (
      <CollapsibleCell
        type={CollapsibleCellTypes.ACCORDION}
        label={t('readOverview')}
        expandedLabel={t('hideOverview')}
        initialCollapsed
        style={styles.card}
        testID="button_collapsibleCell_readOverview"
      >
        <View style={styles.folded}>
          {overview}
          {result}
        </View>
      </CollapsibleCell>
    );
  }
  return (
    <View style={styles.open}>
      {overview}
      {requirements && <Passage title={t('entryRequirements')} text={t(requirements)} />}
      {workouts && (
        <Passage
          title={t('workoutsYouLLComplete')}
          text={workouts.map((workout) => `•  ${t(workout)}`).join('\n')}
        />
      )}
      {result}
    </View>
  );
}

interface PassageProps {
  title: string;
  text: string;
  isGoal?: boolean;
}

function Passage({ title, text, isGoal = false }: PassageProps) {
  return (
    <View style={styles.passage}>
      <Row alignCenter style={styles.title}>
        {isGoal && <Icon icon={IconStar} color="primary75" />}
        <Text type="text_M_Em" role="heading" aria-level={2}>
          {title}
        </Text>
      </Row>
      <Text colorKey="grey75">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  folded: { gap: 24, padding: 16 },
  open: { gap: 24, paddingTop: 32, paddingBottom: 8, paddingHorizontal: 16 },
  passage: { gap: 8 },
  title: { gap: 8 },
});
