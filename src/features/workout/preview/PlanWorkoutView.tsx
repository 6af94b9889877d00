import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  type CustomBottomSheetHandle,
  HandledScrollView,
  IconInfo,
  ScalableImageHeaderOverlay,
} from '@/components';
import { PLAN_WEEKS } from '@/constants/plan';
import { WorkoutDayTypes } from '@/constants/workout';
import { useText } from '@/locales';
import { goBack, navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useParams } from '@/navigation/useParams';
import { BeneathDialogs } from '@/overlays/ModalLayer';
import { Toast } from '@/overlays/Toast';
import type { WorkoutExercise } from '@/records/plan';
import { theme } from '@/theme/theme';
import { WorkoutRestrictionsBanner } from '../WorkoutRestrictionsBanner';
import { ExerciseList } from './ExerciseList';
import { ModeSelector } from './ModeSelector';
import { PreviewHeader } from './PreviewHeader';
import { QueueInstructions, type QueueInstructionsHandle } from './QueueInstructions';
import { StartFooter } from './StartFooter';
import { useWorkoutStart } from './useWorkoutStart';
import { WorkoutDescriptionModal } from './WorkoutDescriptionModal';

/** What a day of the plan holds, and the way into it. */
export function PlanWorkoutView() {
  const t = useText('workoutsView');
  const { data, cameFrom } = useParams<typeof Routes.PlanWorkout>();
  const { day, isGuided, wantsWarmup, setWantsWarmup, wantsCooldown, setWantsCooldown, start } =
    useWorkoutStart(data, cameFrom);
  const isRunningWorkout = day?.type !== WorkoutDayTypes.UPSELL;
  const isSneakPeek = (day?.week ?? 0) > PLAN_WEEKS;

  const scrollValue = useSharedValue(0);
  const description = useRef<CustomBottomSheetHandle>(null);
  const instructions = useRef<QueueInstructionsHandle>(null);
  useBackHandler(Routes.PlanWorkout, goBack);

  const { warm_up, workout, cooldown } = day?.workouts ?? {};
  const title = day?.name ?? day?.title;
  return (
    <View style={styles.screen}>
      <BeneathDialogs>
        <ScalableImageHeaderOverlay scrollValue={scrollValue} title={title} />
        <HandledScrollView scrollValue={scrollValue}>
          <PreviewHeader
            day={day}
            scrollValue={scrollValue}
            onOpenDescription={() => {
              description.current?.open();
              Analytics.maybeLogCustomEvent(AnalyticsEvents.WORKOUT_INFO_OPENED);
            }}
          />
          <View style={styles.sections}>
            {isRunningWorkout && !isSneakPeek && <ModeSelector />}
            {warm_up && !isGuided && (
              <ExerciseList
                section={warm_up}
                name={t('warmUp')}
                description={t('quickWarmUp')}
                isWanted={wantsWarmup}
                onToggle={isSneakPeek ? undefined : setWantsWarmup}
                onOpen={openExercise}
              />
            )}
            {workout && <ExerciseList section={workout} name={title} onOpen={openExercise} />}
            {cooldown && !isGuided && (
              <ExerciseList
                section={cooldown}
                name={t('cooldown')}
                description={t('coolDownHelps')}
                isWanted={wantsCooldown}
                onToggle={isSneakPeek ? undefined : setWantsCooldown}
                onOpen={openExercise}
              />
            )}
          </View>
        </HandledScrollView>
        {isRunningWorkout && <WorkoutRestrictionsBanner />}
        {isSneakPeek ? (
          <View style={styles.notice}>
            <Toast icon={IconInfo} body={t('sneakPeak')} />
          </View>
        ) : (
          <StartFooter
            isRunningWorkout={isRunningWorkout}
            onStartWorkout={() => instructions.current?.open()}
          />
        )}
      </BeneathDialogs>
      <WorkoutDescriptionModal ref={description} workout={day} />
      <QueueInstructions ref={instructions} onProceed={start} />
    </View>
  );
}

function openExercise(exercise: WorkoutExercise) {
  navigate(Routes.ExerciseDescription, { exercise });
  Analytics.maybeLogCustomEvent(AnalyticsEvents.EXERCISE_INFO_OPENED);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sections: { gap: 16, padding: 16 },
  notice: { paddingBottom: theme.footer, backgroundColor: theme.colors.grey5 },
});
